import { StyleSheet } from 'react-native'

import { Price } from '@/components/texts/Price'

interface Props {
  value?: number | string | null
  /** "deleted": a price that no longer holds. */
  mode?: 'normal' | 'deleted'
  color?: string
  suffix?: string
  /** Weighed goods may have a third decimal. */
  isWeight?: boolean
  /** For a row in which the price is the news. */
  large?: boolean
}

/** The price on a card of goods. */
export function FormatedPrice({ value, mode = 'normal', color = '#ab8e66', suffix, isWeight, large }: Props) {
  const isDeleted = mode === 'deleted'
  return (
    <Price
      sign="¥"
      amount={value}
      isWeighed={isWeight}
      isShort={!isDeleted}
      style={[styles.price, { color }, isDeleted && styles.struck]}
      yuanStyle={!isDeleted && (large ? styles.large : styles.yuan)}
    >
      {suffix}
    </Price>
  )
}

const styles = StyleSheet.create({
  price: { marginRight: 3, fontSize: 10, lineHeight: 20 },
  yuan: { fontSize: 12 },
  large: { fontSize: 18, fontWeight: 700 },
  struck: { textDecorationLine: 'line-through' },
})
