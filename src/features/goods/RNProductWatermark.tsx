import { useMemo } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { Cover } from '@/components/pictures/Cover'
import { ImagePlus } from '@/components/pictures/ImagePlus'

import { calculatePosition, parseWatermarks } from './watermarks'

interface Props {
  pictureUrl?: string | null
  /** The name of the goods, where no text shows it. */
  alt?: string | null
  /** The `watermarkJson` of the goods. Without one the picture stands alone. */
  watermarkConfig?: string | null
  /** Gives the box its size and its corners. */
  style?: StyleProp<ViewStyle>
  /** Without it, taps go to what lies beneath. */
  onPress?: () => void
}

/** The picture of goods, with what the operator lays over it. */
export function RNProductWatermark({ pictureUrl, alt, watermarkConfig, style, onPress }: Props) {
  const watermarks = useMemo(() => parseWatermarks(watermarkConfig), [watermarkConfig])
  const pictures = (
    <>
      <Cover src={pictureUrl} alt={alt ?? undefined} style={StyleSheet.absoluteFill} />
      {drawRows(watermarks, (entry, index) => (
        <ImagePlus
          key={index}
          src={entry.watermark.fileUrl}
          mode="aspectFit"
          style={calculatePosition(entry)}
        />
      ))}
    </>
  )
  if (!onPress) return <View style={[styles.box, style]}>{pictures}</View>
  return (
    <Pressable role="button" aria-label="商品图片" style={[styles.box, style]} onPress={() => onPress()}>
      {pictures}
    </Pressable>
  )
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } })
