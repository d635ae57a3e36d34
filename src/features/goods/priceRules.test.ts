import { BtnLabelEnum, FlashSaleStatus, PromotionConditionEnum } from '@/common/enums/product'
import type { PresaleRound } from '@/services/promotions/presale'
import type { Goods } from '@/store/records/goods'

import { GoodsPromotionType as Type } from './goodsPromotion'
import { countReachedSteps, formatReservedCount, getEstimate, getPrices } from './priceRules'

const goods: Goods = { id: '12', salesPrice: '80', marketPrice: '99' }
const flash = (status: FlashSaleStatus) => ({
  flashSale: { id: 1, price: 59, status, startTime: 0, endTime: 0, systemTime: 0 },
})
const group = (goodsId: number, price: number) => ({
  id: 1,
  groupBuyingRuleId: 1,
  groupBuyingNum: 2,
  goodsList: [{ goodsId, price, groupBuyingPrice: 60 }],
})

test.each([
  ['a promotion', Type.Promotion, {}, null, ['促销价', '80', 99]],
  [
    'a market price that is no higher',
    Type.Normal,
    { marketPrice: '80.00' },
    null,
    [undefined, '80', undefined],
  ],
  [
    'a coming flash sale',
    Type.Timelimit,
    flash(FlashSaleStatus.NotStarted),
    null,
    [undefined, '80', undefined],
  ],
  ['a running flash sale', Type.Timelimit, flash(FlashSaleStatus.Started), null, [undefined, 59, undefined]],
  ['a group', Type.GroupBuying, {}, group(12, 70), ['拼团价', 60, 70]],
  ['a group that saves nothing', Type.GroupBuying, {}, group(12, 60), ['拼团价', 60, undefined]],
  ['a group of other goods', Type.GroupBuying, {}, group(13, 70), [undefined, '80', 99]],
])('the tag, price and reference of %s', (_, type, more, groupBuying, expected) => {
  const { tag, price, reference } = getPrices({ ...goods, ...more }, type, groupBuying)
  expect([tag, price, reference]).toEqual(expected)
})

const card = { memberCardLevelDiscount: { memberCardDiscountPrice: '72' } }
const forThree = {
  estimatedPrice: 70,
  promotionConditionType: PromotionConditionEnum.Quantity,
  conditionValue: 3,
}

test.each([
  [{ goodsEstimatePrice: { estimatedPrice: 70 }, ...card }, '预估价'],
  [{ goodsEstimatePrice: forThree }, '3件单价约'],
  [{ goodsEstimatePrice: { estimatedPrice: 80 }, ...card }, undefined],
  [{ goodsEstimatePrice: { estimatedPrice: 0 } }, undefined],
  [card, '会员价'],
])('%j is estimated as %s', (more, label) => {
  expect(getEstimate({ ...goods, ...more })?.label).toBe(label)
})

test('reservations are counted in ten thousands from there on', () => {
  expect([9999, 12_345].map(formatReservedCount)).toEqual(['9999', '1.2万'])
})

test.each([
  [BtnLabelEnum.WaitingToReserve, false, 0],
  [BtnLabelEnum.WaitingToBuy, true, 1],
  [BtnLabelEnum.Buying, false, 1],
  [BtnLabelEnum.Buying, true, 2],
])('in the state %s, reserved: %s, %d steps are reached', (label, isReserved, steps) => {
  expect(countReachedSteps({ roundStatus: { label }, reserveRound: { isReserved } } as PresaleRound)).toBe(
    steps,
  )
})
