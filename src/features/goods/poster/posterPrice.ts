import { FlashSaleStatus, GoodsPriceType } from '@/common/enums/product'
import type { ProductGroupBuying } from '@/services/goods/productDetail'
import type { Amount, Goods } from '@/store/records/goods'
import { isShowEstimatePrice } from '@/store/tenant'

import { findGroupBuyingOffer, GoodsPromotionType } from '../goodsPromotion'
import { getEstimate, ifHigher, isSpecialRenderMode } from '../priceRules'

export interface PosterPrice {
  /** Missing where the price is not known. */
  integer?: string
  fraction?: string
  struck?: string
  label?: string
}

const { Promotion, FullPayment, GroupBuying, Timelimit, Bargain, Reserve } = GoodsPromotionType

const labels: Partial<Record<GoodsPromotionType, string>> = {
  [Promotion]: '促销价',
  [FullPayment]: '预售价',
  [Timelimit]: '限时秒杀',
  [Bargain]: '砍价',
  [Reserve]: '预约抢购',
}

interface Prices {
  price?: Amount | null
  reference?: Amount | null
  label?: string
}

function choosePrices(
  goods: Goods,
  type?: GoodsPromotionType,
  groupBuying?: ProductGroupBuying | null,
): Prices {
  const { salesPrice, marketPrice, flashSale } = goods
  const offer = type === GroupBuying && findGroupBuyingOffer(goods, groupBuying)
  if (offer) {
    const price = offer.groupBuyingPrice
    return { price, reference: ifHigher(offer.price, price) ?? marketPrice, label: '拼团价' }
  }

  const estimate =
    type !== GroupBuying && !isSpecialRenderMode(type) && isShowEstimatePrice() && getEstimate(goods)
  if (estimate) return { ...estimate, reference: estimate.isMemberPrice ? marketPrice : salesPrice }

  const label = type && labels[type]
  if (type === Timelimit && flashSale?.status === FlashSaleStatus.Started) {
    const usual = goods.price?.find(({ priceType }) => priceType === GoodsPriceType.Sales)
    return { price: flashSale.price, reference: usual?.value, label }
  }
  return { price: salesPrice, reference: type === Bargain ? undefined : marketPrice, label }
}

function split(amount: Amount) {
  const [integer = '', fraction = '00'] = String(Number(amount)).split('.')
  return { integer, fraction }
}

/** The price keeps the decimals that it has ("12.5"), the struck one has two at least. */
export function getPosterPrice(...offer: Parameters<typeof choosePrices>): PosterPrice {
  const { price, reference, label } = choosePrices(...offer)
  const higher = ifHigher(reference, price)
  const struck = higher === undefined ? undefined : split(higher)
  return {
    ...(price != null && split(price)),
    struck: struck && `${struck.integer}.${struck.fraction.padEnd(2, '0')}`,
    label,
  }
}
