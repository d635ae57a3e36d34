import {
  ActivityTagCode,
  BtnLabelEnum,
  FlashSaleStatus,
  PromotionConditionEnum,
} from '@/common/enums/product'
import { dateFormat } from '@/common/pure/dates'
import type { ProductGroupBuying } from '@/services/goods/productDetail'
import type { PresaleRound } from '@/services/promotions/presale'
import type { Amount, Goods } from '@/store/records/goods'

import { findGroupBuyingOffer, hasActivityTag, hasPromotionPrice, GoodsPromotionType } from './goodsPromotion'

const { Promotion, FullPayment, GroupBuying, Timelimit, Reserve, Bargain } = GoodsPromotionType

/** These promotions put the price on a banner. */
export const isSpecialRenderMode = (type?: GoodsPromotionType) =>
  type === Reserve || type === Timelimit || type === Bargain

/** The price to compare with, where it is the higher one. */
export const ifHigher = (reference: Amount | null | undefined, price: Amount | null | undefined) =>
  price != null && Number(reference ?? 0) > Number(price) ? Number(reference) : undefined

/** What the sales price is called, by the marks of the goods alone. */
export function getPriceLabel(goods: Goods) {
  if (hasPromotionPrice(goods)) return '促销价'
  return hasActivityTag(goods, ActivityTagCode.PresaleFullPayment, ActivityTagCode.PresaleShareStock)
    ? '预售价'
    : undefined
}

export interface ShownPrices {
  tag?: string
  /** Missing where it is not known. */
  price?: Amount | null
  reference?: Amount
  /** The reference is what the goods cost outside a group. */
  isGroupPrice?: boolean
}

export function getPrices(
  goods: Goods,
  type?: GoodsPromotionType,
  groupBuying?: ProductGroupBuying | null,
): ShownPrices {
  const { flashSale, marketPrice, salesPrice } = goods
  const offer = type === GroupBuying && findGroupBuyingOffer(goods, groupBuying)
  if (offer) {
    const price = offer.groupBuyingPrice
    return { tag: '拼团价', price, reference: ifHigher(offer.price, price), isGroupPrice: true }
  }
  if (type === Timelimit)
    return { price: flashSale?.status === FlashSaleStatus.Started ? flashSale.price : salesPrice }
  const tag = type === Promotion ? '促销价' : type === FullPayment ? '预售价' : undefined
  return { tag, price: salesPrice, reference: ifHigher(marketPrice, salesPrice) }
}

export interface Estimate {
  label: string
  price: Amount
  isMemberPrice: boolean
}

/** What the member is likely to pay, where that is less than the sales price. An estimate goes before a card's price. */
export function getEstimate({
  goodsEstimatePrice: estimate,
  memberCardLevelDiscount,
  salesPrice,
}: Goods): Estimate | undefined {
  const price = estimate ? estimate.estimatedPrice : memberCardLevelDiscount?.memberCardDiscountPrice
  if (!price || !(Number(price) > 0) || !ifHigher(salesPrice, price)) return undefined
  if (!estimate) return { label: '会员价', price, isMemberPrice: true }
  const isOfSeveral = estimate.promotionConditionType === PromotionConditionEnum.Quantity
  return {
    label: isOfSeveral ? `${estimate.conditionValue ?? ''}件单价约` : '预估价',
    price,
    isMemberPrice: false,
  }
}

export const describeDelivery = (endDate: string) => `预售商品，最晚${dateFormat('m月d日', endDate)}前发货`

export const formatReservedCount = (count: number) =>
  count < 10_000 ? String(count) : `${(count / 10_000).toFixed(1)}万`

/** How many of the steps of a reservation the member has come to. */
export function countReachedSteps({ roundStatus, reserveRound }: PresaleRound) {
  const label = roundStatus?.label
  if (label === BtnLabelEnum.Buying) return reserveRound?.isReserved ? 2 : 1
  return label === BtnLabelEnum.Reserving || label === BtnLabelEnum.WaitingToBuy ? 1 : 0
}
