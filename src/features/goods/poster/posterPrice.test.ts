import { GoodsPriceType, PromotionConditionEnum } from '@/common/enums/product'
import type { Goods } from '@/store/records/goods'

import { GoodsPromotionType } from '../goodsPromotion'
import { getPosterPrice } from './posterPrice'

const { Normal, GroupBuying, Timelimit, Bargain } = GoodsPromotionType
const group = {
  id: 1,
  groupBuyingRuleId: 1,
  groupBuyingNum: 2,
  goodsList: [{ goodsId: 1, price: 8, groupBuyingPrice: 8 }],
}
const goodsEstimatePrice = {
  estimatedPrice: 10,
  promotionConditionType: PromotionConditionEnum.Quantity,
  conditionValue: 3,
}
const flashSale = { id: 1, price: '9.99', status: 2, startTime: 1, endTime: 3, systemTime: 2 }

test.each<[GoodsPromotionType, Partial<Goods>, string]>([
  [Normal, {}, '12.5 15.50 -'],
  [Normal, { marketPrice: 9.9 }, '12.5 - -'],
  [Normal, { goodsEstimatePrice }, '10.00 12.50 3件单价约'],
  [Normal, { memberCardLevelDiscount: { memberCardDiscountPrice: 11 } }, '11.00 15.50 会员价'],
  [Bargain, { goodsEstimatePrice }, '12.5 - 砍价'],
  [Timelimit, { flashSale, price: [{ priceType: GoodsPriceType.Sales, value: 14 }] }, '9.99 14.00 限时秒杀'],
  [GroupBuying, {}, '8.00 15.50 拼团价'],
  [GroupBuying, { id: '2', goodsEstimatePrice }, '12.5 15.50 -'],
])('the poster of %s goods with %j', (type, more, expected) => {
  const goods = { id: '1', salesPrice: '12.50', marketPrice: 15.5, ...more }
  const { integer, fraction, struck = '-', label = '-' } = getPosterPrice(goods, type, group)
  expect(`${integer}.${fraction} ${struck} ${label}`).toBe(expected)
})
