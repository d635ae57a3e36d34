import { type StyleProp, View, type ViewStyle } from 'react-native'

import { TabStrip } from '@/components/bars/TabStrip'
import { createLook } from '@/components/look'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { Id } from '@/services/client'
import type { MallActivityTag } from '@/store/records/mallActivity'

interface Props {
  tags: MallActivityTag[]
  currentId?: Id
  onPick: (id: Id) => void
  /** Of the chosen tag. */
  color?: string
  style?: StyleProp<ViewStyle>
}

export function MallActivityTagBar({ tags, currentId, onPick, color = '#007046', style }: Props) {
  const look = useLook()
  if (tags.length === 0) return null
  return (
    <View style={[look.bar, style]}>
      <ScrollArea horizontal contentContainerStyle={look.content}>
        <TabStrip tabs={tags} chosen={currentId} color={color} look={look} onChoose={onPick} />
      </ScrollArea>
    </View>
  )
}

const useLook = createLook(
  {
    bar: { minHeight: 88, backgroundColor: '#fff' },
    content: { flexGrow: 1 },
    strip: { flexGrow: 1, flexDirection: 'row', justifyContent: 'space-around' },
    tab: {
      flexShrink: 0,
      minHeight: 88,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 32,
    },
    name: { fontSize: 28, lineHeight: 44, color: '#000' },
    chosenName: { fontSize: 32, fontWeight: 'bold' },
    mark: { position: 'absolute', bottom: 0, width: 48, height: 4 },
  },
  { mark: { bottom: 8, width: 8, height: 8, borderRadius: 5 } },
)
