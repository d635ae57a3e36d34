import { ActivityTagCode, FlashSaleStatus, PromotionConditionEnum } from '@/common/enums/product'
import { formatPrice, formatWeightPrice, splitNumberIntoIntegerAndFloat } from '@/common/pure/prices'
import type { Amount, Goods } from '@/store/records/goods'

import { hasActivityTag, hasPromotionPrice } from '../goodsPromotion'

/** What the member is likely to pay, where that is less than the sales price. */
export function describeEstimate({
  goodsEstimatePrice: estimate,
  memberCardLevelDiscount,
  salesPrice,
}: Goods) {
  const price = Number(
    (estimate ? estimate.estimatedPrice : memberCardLevelDiscount?.memberCardDiscountPrice) ?? 0,
  )
  if (!(price > 0 && price < Number(salesPrice ?? 0))) return undefined
  if (!estimate) return `会员价 ￥${formatPrice(price)}`
  const isOfSeveral = estimate.promotionConditionType === PromotionConditionEnum.Quantity
  return `${isOfSeveral ? `${estimate.conditionValue}件单价约` : '预估价'} ￥${formatPrice(price)}`
}

function labelOf(goods: Goods) {
  if (hasPromotionPrice(goods)) return '促销价'
  if (hasActivityTag(goods, ActivityTagCode.PresaleFullPayment, ActivityTagCode.PresaleShareStock))
    return '预售价'
  return hasActivityTag(goods, ActivityTagCode.PresaleReserve) ? '抢购价' : undefined
}

export function describePrice(goods: Goods, isWeight: boolean) {
  const { flashSale } = goods
  const label = labelOf(goods)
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
    isUrgent: !!flashSale || hasActivityTag(goods, ActivityTagCode.PresaleReserve),
    struck: isReduced ? `¥${reference}` : undefined,
  }
}

/** "59" and "59.50". */
export const formatGroupPrice = (price: Amount) => formatPrice(price).replace(/\.00$/, '')
