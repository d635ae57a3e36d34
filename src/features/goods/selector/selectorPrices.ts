import { ActivityTagCode, FlashSaleStatus } from '@/common/enums/product'
import { formatPrice, formatWeightPrice, splitNumberIntoIntegerAndFloat } from '@/common/pure/prices'
import type { Amount, Goods } from '@/store/records/goods'

import { hasActivityTag } from '../goodsPromotion'
import { getEstimate, getPriceLabel } from '../priceRules'

export function describeEstimate(goods: Goods) {
  const estimate = getEstimate(goods)
  return estimate && `${estimate.label} ￥${formatPrice(estimate.price)}`
}

export function describePrice(goods: Goods, isWeight: boolean) {
  const { flashSale } = goods
  const isReserved = hasActivityTag(goods, ActivityTagCode.PresaleReserve)
  const label = getPriceLabel(goods) ?? (isReserved ? '抢购价' : undefined)
  const isFlashPrice = flashSale?.status === FlashSaleStatus.Started
  const split = isWeight && !isFlashPrice ? formatWeightPrice : splitNumberIntoIntegerAndFloat
  const [integer, fraction] = split(isFlashPrice ? flashSale.price : (goods.salesPrice ?? 0))
  const reference = formatPrice((flashSale ? goods.originalPrice : goods.marketPrice) ?? 0)
  const isReduced = !label && !isWeight && Number(reference) > Number(`${integer}.${fraction}`)
  return {
    label,
    isFlashPrice,
    integer,
    fraction,
    unit: isWeight ? `/${goods.priceDisplayUnit || 'kg'}` : '',
    isUrgent: !!flashSale || isReserved,
    struck: isReduced ? `¥${reference}` : undefined,
  }
}

/** "59" and "59.50". */
export const formatGroupPrice = (price: Amount) => formatPrice(price).replace(/\.00$/, '')
