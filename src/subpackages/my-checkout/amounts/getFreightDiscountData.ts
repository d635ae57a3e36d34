import Big from 'big.js'

import type { Checkout } from '@/store/records/checkout'

import { getBaskets } from '../checkoutFacts'

/** `freightRewardValue` is the part of the freight discount that promotions give. The rest is that of coupons. */
export function getFreightDiscountData(checkout: Checkout) {
  const byPromotions = getBaskets(checkout)
    .flatMap(({ rewards }) => rewards ?? [])
    .filter(
      (reward) => reward.promotionType === 'CHECKOUT_PROMOTION' && reward.rewardType === 'SUBTRACT_FREIGHT',
    )
    .reduce((total, { value }) => total.plus(value ?? 0), new Big(0))
  return {
    freightRewardValue: byPromotions.round(3).toNumber(),
    freightAmount: checkout.freightAmount,
    freightDiscountAmount: checkout.freightDiscountAmount ?? 0,
  }
}

export function getFreightCouponValue(checkout: Checkout) {
  const { freightDiscountAmount, freightRewardValue } = getFreightDiscountData(checkout)
  return new Big(freightDiscountAmount).minus(freightRewardValue).toNumber()
}
