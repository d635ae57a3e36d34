import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  label: string
  picture: string
  /** The picture is the whole circle. */
  fills?: boolean
  /** The label takes no tap. */
  onlyIcon?: boolean
  circleStyle?: StyleProp<ViewStyle>
  onPress: () => void
}

/** A circle with a picture, over its label. */
export function SheetEntry({ label, picture, fills, onlyIcon, circleStyle, onPress }: Props) {
  const look = useLook()
  const caption = (
    <Text aria-hidden numberOfLines={1} style={look.label}>
      {label}
    </Text>
  )
  return (
    <View style={look.entry}>
      <Pressable role="button" aria-label={label} style={look.entry} onPress={onPress}>
        <View style={[look.circle, circleStyle ?? (!fills && look.plain)]}>
          <ImagePlus src={getImageUrlByGlobal(picture)} style={fills ? look.circle : look.icon} />
        </View>
        {!onlyIcon && caption}
      </Pressable>
      {onlyIcon && caption}
    </View>
  )
}

const useLook = createLook(
  {
    entry: { width: 100, alignItems: 'center' },
    circle: { width: 96, height: 96, borderRadius: 48, alignItems: 'center', justifyContent: 'center' },
    plain: { backgroundColor: '#f6f6f6' },
    icon: { width: 52, height: 52 },
    // Wider than the entry, for a larger system text.
    label: {
      width: 144,
      maxWidth: 144,
      marginTop: 20,
      fontSize: 24,
      lineHeight: 36,
      textAlign: 'center',
      color: '#666666',
    },
  },
  { plain: { backgroundColor: 'transparent', borderWidth: 2, borderColor: '#000000' } },
)
