import { StyleSheet, View } from 'react-native'

import { ImagePlus } from '@/components/pictures/ImagePlus'

/** A picture, blurred and dimmed, behind what does not fill the screen. */
export function Backdrop({ picture, blurRadius }: { picture?: string; blurRadius: number }) {
  return (
    <>
      {!!picture && <ImagePlus src={picture} blurRadius={blurRadius} style={StyleSheet.absoluteFill} />}
      <View style={styles.mask} />
    </>
  )
}

const styles = StyleSheet.create({
  mask: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
})
