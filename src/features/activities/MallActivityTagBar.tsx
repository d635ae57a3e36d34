import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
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
    <View role="tablist" style={[look.bar, style]}>
      <ScrollArea horizontal contentContainerStyle={look.tabs}>
        {drawRows(tags, ({ id, name }) => {
          const isChosen = id === currentId
          return (
            <Pressable
              key={id}
              role="tab"
              aria-selected={isChosen}
              style={look.tab}
              onPress={() => onPick(id)}
            >
              <Text style={[look.name, isChosen && [look.chosenName, { color }]]}>{name}</Text>
              {isChosen && <View style={[look.mark, { backgroundColor: color }]} />}
            </Pressable>
          )
        })}
      </ScrollArea>
    </View>
  )
}

const useLook = createLook(
  {
    bar: { height: 88, backgroundColor: '#fff' },
    tabs: { flexGrow: 1, justifyContent: 'space-around' },
    tab: { flexShrink: 0, alignItems: 'center', paddingHorizontal: 32 },
    name: { fontSize: 28, lineHeight: 88, color: '#000' },
    chosenName: { fontSize: 32, fontWeight: 'bold' },
    mark: { position: 'absolute', bottom: 0, width: 48, height: 4 },
  },
  { mark: { bottom: 8, width: 8, height: 8, borderRadius: 5 } },
)
