import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'

import { formatWeightPrice, splitNumberIntoIntegerAndFloat } from '@/common/pure/prices'

interface Props {
  value?: number | string | null
  /** "deleted": a price that no longer holds. */
  mode?: 'normal' | 'deleted'
  color?: string
  suffix?: string
  /** Weighed goods may have a third decimal. */
  isWeight?: boolean
  /** A "deleted" price is not struck through. */
  hideLine?: boolean
  /** For a row in which the price is the news. */
  large?: boolean
  customStyles?: StyleProp<ViewStyle>
}

/** What is no number shows nothing: "¥0" would be a promise. */
export function FormatedPrice({
  value,
  mode = 'normal',
  color = '#ab8e66',
  suffix = '',
  isWeight,
  hideLine,
  large,
  customStyles,
}: Props) {
  if (value == null || value === '' || !Number.isFinite(Number(value))) return null
  const [integer, fraction] = isWeight ? formatWeightPrice(value) : splitNumberIntoIntegerAndFloat(value)
  const isDeleted = mode === 'deleted'
  return (
    <View style={[styles.row, customStyles]}>
      <Text style={[styles.text, { color }, isDeleted && !hideLine && styles.struck]}>
        ¥<Text style={mode === 'normal' && (large ? styles.large : styles.integer)}>{integer}</Text>
        {(isDeleted || fraction !== '00') && `.${fraction}`}
      </Text>
      {!!suffix && <Text style={[styles.text, styles.suffix, { color }]}>{suffix}</Text>}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: 20, marginRight: 3, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  text: { fontSize: 10, lineHeight: 20 },
  suffix: { paddingLeft: 2 },
  integer: { fontSize: 12 },
  large: { fontSize: 18, fontWeight: 700 },
  struck: { lineHeight: 16, textDecorationLine: 'line-through' },
})
