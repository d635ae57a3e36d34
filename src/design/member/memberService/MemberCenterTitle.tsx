import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  showTitle?: boolean
  title?: string
  showSecondaryTitle?: boolean
  /** The link at the other end of the row. */
  secondaryTitle?: string
  onClick?: () => void
}

/** The title of a block of the member centre. */
export function MemberCenterTitle({ showTitle, title, showSecondaryTitle, secondaryTitle, onClick }: Props) {
  const look = useLook()
  if (!showTitle && !showSecondaryTitle) return null
  return (
    <View style={look.row}>
      {showTitle && (
        <Text role="heading" numberOfLines={1} style={look.title}>
          {title}
        </Text>
      )}
      {showSecondaryTitle && (
        <Pressable role="link" hitSlop={12} style={look.more} onPress={onClick}>
          <Text style={look.secondaryTitle}>{secondaryTitle}</Text>
          <Image source={getImageUrlByGlobal('arrow-right-outline.png')} style={look.arrow} />
        </Pressable>
      )}
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', paddingTop: 28, paddingHorizontal: 24 },
  title: { flexShrink: 1, fontSize: 30, lineHeight: 42, fontWeight: '700', color: '#333' },
  more: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  secondaryTitle: { fontSize: 24, lineHeight: 34, color: '#999' },
  arrow: { width: 28, height: 28 },
})
