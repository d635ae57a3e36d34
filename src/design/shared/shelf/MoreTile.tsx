/*
 * Draws the tile at the end of a shelf, an icon above a text that runs downwards unless `isWide`
 * is set. The whole tile is one link, and a press goes to the caller's `onPress` without the press
 * event.
 */
import { Pressable, type StyleProp, Text, type ViewStyle } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  /**
   * Blanks between the characters are for the eye only; they are taken out of the label for screen
   * readers, so `查 看 更 多` is read as `查看更多`.
   */
  text?: string
  /** The text runs across, not from top to bottom. */
  isWide?: boolean
  /**
   * Overrides the tile's own look, but the fading while pressed comes after it and wins.
   */
  style?: StyleProp<ViewStyle>
  onPress: () => void
}

/** Ends a shelf, and leads to the rest. */
export function MoreTile({ text = '查 看 更 多', isWide, style, onPress }: Props) {
  const look = useLook()
  return (
    <Pressable
      role="link"
      aria-label={text.replaceAll(' ', '')}
      style={({ pressed }) => [look.tile, style, pressed && look.pressed]}
      onPress={() => onPress()}
    >
      <ImagePlus src={getImageUrlByGlobal('merchshelf-more.png')} style={look.icon} />
      <Text style={[look.text, !isWide && look.upright]}>{text}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  tile: {
    flexGrow: 1,
    paddingVertical: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
  pressed: { opacity: 0.8 },
  icon: { width: 32, height: 32, marginBottom: 24 },
  text: { fontSize: 24, lineHeight: 32, fontWeight: '400', color: '#000', textAlign: 'center' },
  upright: { width: 32 },
})
