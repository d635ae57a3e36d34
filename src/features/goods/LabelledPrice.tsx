import type { ComponentProps } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native'

import { Price } from '@/components/texts/Price'

interface Props extends ComponentProps<typeof Price> {
  /** What the price comes from: "直降100". */
  label: string
  labelStyle: StyleProp<TextStyle>
}

/** A price and, right after it, its label. Where there is no room for that, it goes to the next line in one piece. */
export const LabelledPrice = ({ label, labelStyle, ...price }: Props) => (
  <View style={styles.row}>
    <Price {...price} />
    {price.amount != null && !!label && <Text style={[price.style, labelStyle]}>{label}</Text>}
  </View>
)

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
})
