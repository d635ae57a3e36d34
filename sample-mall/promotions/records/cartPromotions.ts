import { isRunning, onDays, type Period } from '../../clock'
import { couponRuleIds } from '../../coupons/records/couponRuleIds'
import type { Goods } from '../../goods/records/goods'
import { productIds } from '../../goods/records/productIds'
import { type SentId, withId } from '../../ids'
import { refuse } from '../../wire'

type Benefit =
  | { kind: 'present'; productIds: number[]; choose: number }
  | { kind: 'addOn'; productIds: number[]; choose: number; price: number }
  | { kind: 'coupon' | 'couponChoice'; couponRuleIds: number[] }
  | { kind: 'points' | 'experience' | 'moneyOff' | 'freightOff'; value: number }
  /** The piece that meets the condition costs this share of its price. */
  | { kind: 'nthPiece'; rate: number }
  /** As many pieces as the condition names cost this together. */
  | { kind: 'fixedPrice'; price: number }

/** The numbers by which the app knows the kinds. */
export const rewardTypes: Record<Benefit['kind'], number> = {
  present: 1,
  addOn: 2,
  coupon: 3,
  points: 4,
  moneyOff: 5,
  freightOff: 6,
  nthPiece: 7,
  couponChoice: 8,
  experience: 10,
  fixedPrice: 11,
}

export interface CartPromotion extends Period {
  id: number
  name: string
  condition: { type: 'MONEY' | 'QUANTITY'; value: number }
  benefit: Benefit
  productIds: number[]
  subsiteIds: number[]
  /** Whether each line must meet the condition alone, or a merchant's lines together. */
  scope: 'item' | 'basket'
  /** The operator's own word for its tag. */
  mark?: string
}

export const promotionIds = {
  present: 441,
  addOn: 442,
  coupon: 443,
  points: 444,
  moneyOff: 445,
  freightOff: 446,
  nthPiece: 447,
  couponChoice: 448,
  experience: 449,
  long: 450,
  fixedPriceRunning: 451,
  fixedPriceComing: 452,
  fixedPriceOver: 453,
  fixedPriceOtherMall: 454,
}

const yuan = (value: number) => ({ type: 'MONEY', value }) as const
const pieces = (value: number) => ({ type: 'QUANTITY', value }) as const

const promotion = (
  id: number,
  name: string,
  condition: CartPromotion['condition'],
  benefit: Benefit,
  on: number[],
  more: Partial<CartPromotion> = {},
): CartPromotion => ({
  id,
  name,
  condition,
  benefit,
  productIds: on,
  subsiteIds: [1, 2, 3],
  scope: 'basket',
  ...onDays(-7, 30),
  ...more,
})

const ids = promotionIds
const beans = [2009, 2010, 2011, productIds.coffeeGiftBox]
const clothes = [productIds.trenchCoat, 2262, 2263, productIds.estimatePrice]
const bread = [2021, 2022, 2023, 2024, 2025, 2026, 2027, 2028, 2029]
const fruit = [2101, 2102, 2103, 2104, 2108, 2110, 2114, 2115]
const presents = [productIds.present, productIds.otherPresent]

// prettier-ignore
export const cartPromotions: CartPromotion[] = [
  promotion(ids.present, '咖啡豆满 99 元赠好礼', yuan(99), { kind: 'present', productIds: presents, choose: 1 }, beans),
  promotion(ids.addOn, '满 100 元加 9.9 元换购', yuan(100), { kind: 'addOn', productIds: [2232, 2233, 2242], choose: 2, price: 9.9 }, [productIds.bodyLotion, 2241]),
  promotion(ids.coupon, '鲜花满 99 元送咖啡券', yuan(99), { kind: 'coupon', couponRuleIds: [couponRuleIds.coffee] }, [productIds.tulips, 2202, 2204]),
  promotion(ids.points, '满 150 元送 100 积分', yuan(150), { kind: 'points', value: 100 }, [productIds.candle, 2212]),
  promotion(ids.moneyOff, 'NOVA 满 300 减 50', yuan(300), { kind: 'moneyOff', value: 50 }, clothes),
  promotion(ids.freightOff, '图书满 99 元减 8 元运费', yuan(99), { kind: 'freightOff', value: 8 }, [2321, 2322, 2323], { mark: '减运费' }),
  promotion(ids.nthPiece, '第 2 件半价', pieces(2), { kind: 'nthPiece', rate: 0.5 }, [2221, 2303, 2304], { scope: 'item' }),
  promotion(ids.couponChoice, '满 500 元任选一张券', yuan(500), { kind: 'couponChoice', couponRuleIds: [couponRuleIds.dining, couponRuleIds.parkingTwoHours] }, [productIds.runningShoes, 2292]),
  promotion(ids.experience, '满 1000 元送 200 成长值', yuan(1000), { kind: 'experience', value: 200 }, [2351, 2352], { mark: '送成长值' }),
  promotion(ids.long, '澜屿十周年庆典期间购买典藏礼盒单笔实付满一万元立减八百八十八元，每位会员每日限享一次', yuan(10_000), { kind: 'moneyOff', value: 888 }, [productIds.long], { mark: '十周年庆典专享' }),
  promotion(ids.fixedPriceRunning, '面包 39 元任选 3 件', pieces(3), { kind: 'fixedPrice', price: 39 }, bread, { mark: '39元3件', ...onDays(-2, 2) }),
  promotion(ids.fixedPriceComing, '鲜果 50 元任选 3 件', pieces(3), { kind: 'fixedPrice', price: 50 }, fruit, onDays(2, 6)),
  promotion(ids.fixedPriceOver, '零食 40 元任选 4 件', pieces(4), { kind: 'fixedPrice', price: 40 }, [2361, 2362, 2363, 2364], onDays(-9, -2)),
  promotion(ids.fixedPriceOtherMall, '玩具 150 元任选 2 件', pieces(2), { kind: 'fixedPrice', price: 150 }, [2311, 2312, 2314], { subsiteIds: [2] }),
]

export const cartPromotionById = (id: SentId) =>
  withId(cartPromotions, id) ?? refuse(404, '促销活动不存在', 404)

/** Whatever its time. */
export const isInPromotion = ({ product, subsiteId }: Goods, wanted: CartPromotion) =>
  wanted.productIds.includes(product.id) && wanted.subsiteIds.includes(subsiteId)

/** Those that run. */
export const cartPromotionsOf = (goods: Goods) =>
  cartPromotions.filter((each) => isRunning(each) && isInPromotion(goods, each))
