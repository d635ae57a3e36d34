/*
 * Writes a price in points, with a cash part after a plus sign when there is one. The normal mode
 * enlarges the figures; the deleted mode strikes the whole text through, keeps one size for them
 * and gives screen readers a label that says so.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { Price } from '@/components/texts/Price'

import { describeShowcasePrice } from './creditRules'

interface Props {
  points?: number | null
  /** The yuan that are due beside the points. */
  value?: number | string | null
  /** "deleted" is the price that is compared with. */
  mode?: 'normal' | 'deleted'
  color?: string
  /** "default" takes the theme's colour. */
  pagesType?: string
  customStyles?: StyleProp<TextStyle>
}

/** "100积分+¥9.90" */
export function FormatedPoint({
  points,
  value,
  mode = 'normal',
  color = '#ab8e66',
  pagesType,
  customStyles,
}: Props) {
  const { primary } = useThemeTones()
  const isDeleted = mode === 'deleted'
  // Null, a missing value, "0" and text that is no number all become 0, which drops the plus sign
  // and the yuan.
  const cash = Number(value) || 0
  // Shared by the points and the yuan, so that both figures grow together.
  const figure = !isDeleted && styles.figure
  return (
    <Text
      aria-label={isDeleted ? `划线价${describeShowcasePrice(points, value)}` : undefined}
      style={[
        styles.price,
        { color: pagesType === 'default' ? primary : color },
        isDeleted && styles.struck,
        customStyles,
      ]}
    >
      <Text style={figure}>{points}</Text>
      <Text style={styles.unit}>积分</Text>
      {cash !== 0 && (
        <>
          +<Price amount={cash} sign="¥" isShort={!isDeleted} yuanStyle={figure} />
        </>
      )}
    </Text>
  )
}

const styles = StyleSheet.create({
  price: { fontSize: 14, lineHeight: 21, fontWeight: 'bold' },
  figure: { fontSize: 18 },
  unit: { fontSize: 10 },
  struck: { textDecorationLine: 'line-through' },
})
