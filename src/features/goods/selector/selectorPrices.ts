import { ActivityTagCode, FlashSaleStatus } from '@/common/enums/product'
import { formatPrice } from '@/common/pure/prices'
import type { Goods } from '@/store/records/goods'

import { hasActivityTag } from '../goodsPromotion'
import { getEstimate, getPriceLabel, ifHigher } from '../priceRules'

export function describeEstimate(goods: Goods) {
  const estimate = getEstimate(goods)
  return estimate && `${estimate.label} ￥${formatPrice(estimate.price)}`
}

export function describePrice(goods: Goods, isWeight: boolean) {
  const { flashSale } = goods
  const isReserved = hasActivityTag(goods, ActivityTagCode.PresaleReserve)
  const label = getPriceLabel(goods) ?? (isReserved ? '抢购价' : undefined)
  const isFlashPrice = flashSale?.status === FlashSaleStatus.Started
  const price = isFlashPrice ? flashSale.price : goods.salesPrice
  const reference = flashSale ? goods.originalPrice : goods.marketPrice
  return {
    label,
    isFlashPrice,
    price,
    isWeighed: isWeight && !isFlashPrice,
    unit: isWeight ? `/${goods.priceDisplayUnit || 'kg'}` : '',
    isUrgent: !!flashSale || isReserved,
    struck: label || isWeight ? undefined : ifHigher(reference, price),
  }
}
