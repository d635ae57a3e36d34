import { type GestureResponderEvent, Pressable, Text } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  isExpand?: boolean
  onClick?: (event: GestureResponderEvent) => void
}

/** Unfolds and folds the parts of goods that are sold as a set. Its owner holds the state. */
export function CombineController({ isExpand = false, onClick }: Props) {
  const look = useLook()
  return (
    <Pressable role="button" aria-expanded={isExpand} hitSlop={12} style={look.pill} onPress={onClick}>
      <Text style={look.label}>{isExpand ? '折叠' : '展开'}</Text>
      <ImagePlus
        src={getImageUrlByGlobal(isExpand ? 'icon_arrow_up.png' : 'icon_arrow_dwon.png')}
        style={look.arrow}
      />
    </Pressable>
  )
}

const useLook = createLook(
  {
    pill: {
      minWidth: 100,
      minHeight: 40,
      alignSelf: 'flex-start',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      borderRadius: 20,
      backgroundColor: '#f6f6f6',
    },
    label: { fontSize: 22, color: '#666666' },
    arrow: { width: 24, height: 24 },
  },
  { pill: { backgroundColor: 'transparent' } },
)
