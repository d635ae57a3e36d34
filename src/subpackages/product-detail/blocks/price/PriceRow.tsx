/*
 * Lays out the two kinds of price row. PriceRow shows the chosen price with its tag, a
 * struck-through reference and the purchase limit; EstimateRow is pressable and puts an estimated
 * price first, with the sales price small behind it. Both use the same row style, which aligns
 * texts of different size on their baseline and wraps when the width runs out.
 */
import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'
import type { Estimate, ShownPrices } from '@/features/goods/priceRules'
import { RowArrow } from '@/features/goods/RowArrow'
import type { Amount } from '@/store/records/goods'

import { LimitTag } from './LimitTag'
import { MainPrice, ReferencePrice } from './PriceText'

interface Props {
  prices: ShownPrices
  /** Of weighed goods. */
  unit?: string
  /**
   * Handed on unchecked, since LimitTag itself renders nothing for a missing, zero or negative
   * limit.
   */
  limit?: number | null
  /** It stands on a picture, which the simplicity look leaves out. */
  isOnPicture?: boolean
}

export function PriceRow({ prices, unit, limit, isOnPicture }: Props) {
  const look = useLook()
  const { secondary, isSimple } = useThemeTones()
  // White is used only where the picture is really behind the row. Otherwise the main price takes
  // the secondary tone, and the reference gets undefined, which lets the default grey of
  // ReferencePrice apply.
  const isWhite = isOnPicture && !isSimple
  // With isGroupPrice the reference gets no unit and so is not treated as weighed, while the main
  // price keeps its unit.
  const { tag, price, reference, isGroupPrice } = prices
  return (
    <View style={look.row}>
      {tag && <Text style={[look.label, { color: secondary }]}>{tag}</Text>}
      <MainPrice amount={price} unit={unit} color={isWhite ? '#fff' : secondary} />
      <ReferencePrice
        amount={reference}
        unit={isGroupPrice ? undefined : unit}
        color={isWhite ? 'rgba(255, 255, 255, 0.8)' : undefined}
      />
      <LimitTag limit={limit} />
    </View>
  )
}

interface EstimateProps {
  estimate: Estimate
  salesPrice?: Amount | null
  /**
   * Switches the sign before the sales price between 预售价¥ and 售价¥; the estimate itself is not
   * affected.
   */
  isPresale: boolean
  onPress?: () => void
}

export function EstimateRow({ estimate, salesPrice, isPresale, onPress }: EstimateProps) {
  const look = useLook()
  const { secondary } = useThemeTones()
  return (
    <Pressable role="button" style={look.row} onPress={() => onPress?.()}>
      <Text style={[look.label, { color: secondary }]}>{estimate.label}</Text>
      <MainPrice amount={estimate.price} color={secondary} />
      <View style={look.sales}>
        <Price sign={isPresale ? '预售价¥' : '售价¥'} amount={salesPrice} style={look.salesPrice} />
        <RowArrow />
      </View>
    </Pressable>
  )
}

const useLook = createLook({
  row: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 12,
  },
  label: { fontSize: 26, fontWeight: 500 },
  sales: { flexDirection: 'row', alignItems: 'center' },
  salesPrice: { fontSize: 24, color: '#888' },
})
