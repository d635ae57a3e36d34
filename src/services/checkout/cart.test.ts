import { PromotionTypeEnum, RewardTypeEnum } from '@/common/enums/product'

import { backEndAnswers } from '../testing/backEnd'
import { getTagByRewardType, putPresents } from './cart'

test.each([
  [PromotionTypeEnum.Single, '/baskets/2/items/3/presents'],
  [PromotionTypeEnum.Multi, '/baskets/2/presents'],
])('presents of a promotion of kind %s belong to %s', async (promotionType, path) => {
  const calls = backEndAnswers()
  const choice = { ruleId: 4, presentIds: [5], presentItemIds: [0], quantities: [1] }
  await putPresents({ cartId: 1, basketId: 2, itemId: 3, ...choice }, promotionType)
  expect(calls).toMatchObject([{ line: `PUT /NUBRA-CART/front/carts/1${path}`, body: { rule_id: 4 } }])
  expect(calls[0]?.body).not.toHaveProperty('cart_id')
})

test.each([
  [RewardTypeEnum.SubtractMoney, undefined, '满减'],
  [RewardTypeEnum.SubtractMoney, '满100减10', '满100减10'],
  [RewardTypeEnum.SendPresent, '满100减10', '满赠'],
  [RewardTypeEnum.SendCoupon, undefined, ''],
])('promotion %s marked %s has the tag "%s"', (rewardType, mark, tag) => {
  expect(getTagByRewardType(rewardType, mark)).toBe(tag)
})
