import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { Price } from '@/components/texts/Price'
import type { Checkout } from '@/store/records/checkout'

import { useRowLook } from '../rowLook'
import { getFreightCouponValue, getFreightDiscountData } from './getFreightDiscountData'
import { SingleDiscountTag } from './SingleDiscountTag'

interface RowProps {
  label: string
  /** Without it there is no row. */
  amount?: number | null
  isDiscount?: boolean
  /** Follows the label. */
  children?: ReactNode
}

export function AmountRow({ label, amount, isDiscount, children }: RowProps) {
  const rows = useRowLook()
  const { secondary: color } = useThemeTones()
  if (amount == null || (isDiscount && !amount)) return null
  return (
    <View style={rows.row}>
      <View style={rows.side}>
        <Text style={rows.label}>{label}</Text>
        {children}
      </View>
      <Price amount={amount} sign={isDiscount ? '-￥' : '￥'} style={[rows.value, isDiscount && { color }]} />
    </View>
  )
}

/** What lies between the price of the goods and the amount to pay, beside coupons and points. */
export function MyCheckoutPaymentsSegment({ checkout }: { checkout: Checkout }) {
  const { freightAmount, freightRewardValue } = getFreightDiscountData(checkout)
  const level = checkout.carts.find((cart) => cart.memberCardLevel?.memberCardLevelName)?.memberCardLevel
  return (
    <>
      <AmountRow isDiscount label="促销优惠" amount={checkout.promotionDiscountAmount} />
      <AmountRow isDiscount label="会员折扣" amount={checkout.memberCardDiscountAmount}>
        {level && <SingleDiscountTag level={level} />}
      </AmountRow>
      <AmountRow label="运费" amount={freightAmount} />
      <AmountRow isDiscount label="运费优惠" amount={freightRewardValue} />
      {/* The coupons' row shows one amount, and that is this one only while they take nothing off the goods. */}
      {!!checkout.couponDiscountAmount && (
        <AmountRow isDiscount label="运费券" amount={getFreightCouponValue(checkout)} />
      )}
    </>
  )
}
