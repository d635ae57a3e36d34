import Big from 'big.js'

import { ActivityTagCode, GoodsListPriceType } from '@/common/enums/product'
import type { ProductCard } from '@/services/goods/productCard'
import { isShowEstimatePrice } from '@/store/tenant'

type Offer = Pick<
  ProductCard['goodsMvo'],
  'activityTags' | 'goodsEstimatePrice' | 'groupBuyingPrice' | 'marketPrice' | 'originalPrice' | 'salesPrice'
> & { memberCardLevelDiscount?: { memberCardDiscountPrice?: number | string | null } | null }

export interface EstimateInfo {
  /** The price to show, where it is known. */
  salesPrice?: number | null
  /** What it is compared with; 0 without anything to compare. */
  marketPrice: number
  /** Stands right after the price. */
  suffix: string
  /** The comparison is the plain sale price, which is not struck through. */
  hideLine: boolean
}

function describePriceType({ salesPrice, originalPrice }: Offer) {
  if (salesPrice?.priceType === GoodsListPriceType.TimeLimit) return '秒杀价'
  if (salesPrice?.priceType !== GoodsListPriceType.Promotion) return ''
  const reduction = new Big(originalPrice || 0).minus(salesPrice.value || 0)
  return reduction.gt(0) ? `直降${reduction.toFixed()}` : ''
}

/** A member's price counts only for goods that have no estimate at all. */
function findBetterPrice({ goodsEstimatePrice, groupBuyingPrice, memberCardLevelDiscount }: Offer) {
  if (!isShowEstimatePrice()) return undefined
  if (!goodsEstimatePrice)
    return { value: Number(memberCardLevelDiscount?.memberCardDiscountPrice), suffix: '会员价' }
  return groupBuyingPrice ? undefined : { value: Number(goodsEstimatePrice.estimatedPrice), suffix: '预估价' }
}

export function getEstimateInfo(offer: Offer): EstimateInfo {
  const salesPrice = offer.salesPrice?.value
  const better = findBetterPrice(offer)
  if (better && better.value > 0 && better.value < Number(salesPrice))
    return {
      salesPrice: better.value,
      marketPrice: Number(salesPrice),
      suffix: better.suffix,
      hideLine: true,
    }
  const marketPrice = Number(offer.marketPrice?.value) || 0
  return { salesPrice, marketPrice, suffix: describePriceType(offer), hideLine: false }
}

/** What a card shows: goods that are sold to groups have the group's price beside the sale price. */
export function getShownPrices(offer: Offer): EstimateInfo {
  const info = getEstimateInfo(offer)
  if (!offer.groupBuyingPrice) return info
  return {
    ...info,
    salesPrice: offer.groupBuyingPrice.value,
    marketPrice: Number(offer.salesPrice?.value) || 0,
  }
}

/** Whether the price is that of a flash sale. One to groups follows the rules of group buying. */
export const isFlashSaleOffer = ({ salesPrice, activityTags }: Offer) =>
  salesPrice?.priceType === GoodsListPriceType.TimeLimit &&
  !activityTags?.some(({ description }) => description?.includes('人团'))

/** The activities that goods take part in, and what their price comes from. */
export function getShownTags(
  { activityTags, salesPrice }: Offer,
  isFlashSale = salesPrice?.priceType === GoodsListPriceType.TimeLimit,
) {
  const isPromotion = salesPrice?.priceType === GoodsListPriceType.Promotion
  return [
    ...(activityTags ?? []),
    ...(isPromotion ? [{ code: 'promotion', description: '促销' }] : []),
    ...(isFlashSale ? [{ code: ActivityTagCode.TimeLimit, description: '秒杀' }] : []),
  ].filter(({ code, description }) => description && code !== ActivityTagCode.Bargain)
}
