import { Image, type ImageProps, type ImageStyle } from 'expo-image'
import { useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

import { contentFits, type ResizeMode } from './pictureFit'

/** "widthFix" and "heightFix" keep that side of the style and take the other from the picture's own proportions. */
export type ImageMode = 'scaleToFill' | 'aspectFit' | 'aspectFill' | 'center' | 'widthFix' | 'heightFix'

interface Props extends Omit<ImageProps, 'source' | 'contentFit' | 'resizeMode' | 'style'> {
  src: string
  style?: StyleProp<ImageStyle>
  mode?: ImageMode
  /** Goes before what `mode` says. */
  resizeMode?: ResizeMode
  /** Makes the picture a button, which needs an `alt`. */
  onClick?: () => void
}

const resizeModes: Partial<Record<ImageMode, ResizeMode>> = {
  scaleToFill: 'stretch',
  aspectFit: 'contain',
  center: 'center',
}

/** Until the proportions are known, the free side is what the style says, else that of a square. */
function freeSide(
  mode: ImageMode | undefined,
  style: ImageStyle,
  proportions: number | undefined,
): ImageStyle {
  if (mode !== 'widthFix' && mode !== 'heightFix') return {}
  const [fixed, free] = mode === 'widthFix' ? (['width', 'height'] as const) : (['height', 'width'] as const)
  const length = style[fixed]
  if (length === undefined || (!proportions && style[free] !== undefined)) return {}
  const aspectRatio = proportions ?? 1
  if (typeof length !== 'number') return { [free]: undefined, aspectRatio }
  return { [free]: mode === 'widthFix' ? length / aspectRatio : length * aspectRatio }
}

/** A picture that is loaded once and then shown from the cache. */
export function ImagePlus({ src, style, mode, resizeMode, onClick, onLoad, ...others }: Props) {
  const [proportions, setProportions] = useState<number>()
  const given = StyleSheet.flatten(style) ?? {}
  const box = [given, freeSide(mode, given, proportions)]

  const picture = (
    <Image
      source={src}
      contentFit={contentFits[resizeMode ?? resizeModes[mode ?? 'aspectFill'] ?? 'cover']}
      cachePolicy="memory-disk"
      style={onClick ? styles.filling : box}
      onLoad={(event) => {
        onLoad?.(event)
        setProportions(event.source.width / event.source.height)
      }}
      {...others}
    />
  )
  if (!onClick) return picture
  return (
    <Pressable
      role="button"
      aria-label={others.alt}
      onPress={onClick}
      style={[styles.button, box as StyleProp<ViewStyle>]}
    >
      {picture}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: { overflow: 'hidden' },
  filling: { width: '100%', height: '100%' },
})
