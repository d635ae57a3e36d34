import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'

import { createLook } from '@/components/look'

interface Props {
  customStyle?: StyleProp<ViewStyle>
  customZnText?: string
}

/** Covers the picture in whose box it stands. */
export function SellOutTag({ customStyle, customZnText = '售罄' }: Props) {
  const look = useLook()
  return (
    <View style={[StyleSheet.absoluteFill, styles.cover, customStyle]}>
      <View style={styles.disc}>
        <Text numberOfLines={1} style={[styles.text, styles.chinese, look.chinese]}>
          {customZnText}
        </Text>
        <View style={styles.rule} />
        <Text style={[styles.text, look.english]}>Sold out</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  disc: {
    width: 92,
    height: 92,
    borderRadius: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  text: { minWidth: 75, lineHeight: 17, color: '#fff', textAlign: 'center' },
  chinese: { marginBottom: 3 },
  rule: { width: 73, height: 1, marginVertical: 6, backgroundColor: '#fff' },
})

const useLook = createLook({ chinese: { fontSize: 32 }, english: { fontSize: 24 } })
