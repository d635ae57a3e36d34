import { FlashSaleStatus } from '@/common/enums/product'
import type { Goods } from '@/store/records/goods'

import { isFlashSaleRunning } from '../goodsPromotion'
import { getButtons, getCustomsTip } from './purchase'
import { describeEstimate, describePrice } from './selectorPrices'
import { StyleSelectorType } from './StyleSelectorType'

const goods = (details: object = {}): Goods => ({
  id: '1',
  salesPrice: '100',
  marketPrice: 120,
  stock: 5,
  shelfStatus: true,
  ...details,
})

test.each([
  [9000, 1, 0, undefined],
  [1, 2, 0, '商品完税价超过¥0，一次只能购买一件'],
  [800, 7, 5000, '政策规定购买多件的总价不能超￥5000，请分多次购买'],
  [100, 8, 2000, '商品总数量需小于8个，请分多次购买'],
  [1.1, 3, 3.3, undefined],
])('imported goods of %d, %d times, under a limit of %d: %s', (salesPrice, quantity, quota, tip) => {
  expect(getCustomsTip(goods({ salesPrice }), quantity, quota)).toBe(tip)
})

const member = { memberCardLevelDiscount: { memberCardDiscountPrice: '90' } }
test.each([
  [{ goodsEstimatePrice: { estimatedPrice: 89.9 } }, '预估价 ￥89.90'],
  [
    { goodsEstimatePrice: { estimatedPrice: 45, promotionConditionType: 'QUANTITY', conditionValue: 2 } },
    '2件单价约 ￥45.00',
  ],
  [member, '会员价 ￥90.00'],
  [{ ...member, goodsEstimatePrice: { estimatedPrice: 100 } }, undefined],
])('the estimate of %j', (details, text) => {
  expect(describeEstimate(goods(details))).toBe(text)
})

const flash = (status: FlashSaleStatus) => ({ originalPrice: 110, flashSale: { status, price: 59 } })
test.each([
  [{}, false, { price: '100', struck: 120, isUrgent: false }],
  [{ price: [{ priceType: 'PROMOTION' }] }, false, { label: '促销价', struck: undefined }],
  [{ activityTags: [{ code: 'PRESALE_RESERVE' }] }, false, { label: '抢购价', isUrgent: true }],
  [flash(FlashSaleStatus.NotStarted), false, { price: '100', isFlashPrice: false, struck: 110 }],
  [flash(FlashSaleStatus.Started), false, { price: 59, isFlashPrice: true, isUrgent: true }],
  [{ salesPrice: 3.456 }, true, { isWeighed: true, unit: '/kg', struck: undefined }],
  [{ salesPrice: null }, false, { price: null, struck: undefined }],
])('the price of %j', (details, isWeight, price) => {
  expect(describePrice(goods(details), isWeight)).toMatchObject(price)
})

test('the price of a flash sale holds from its first moment, and not at its last', () => {
  const at = (systemTime: number) =>
    isFlashSaleRunning(goods({ flashSale: { startTime: 1, endTime: 3, systemTime } }))
  expect([0, 1, 3].map(at)).toEqual([false, true, false])
})

test.each([
  [{}, {}, '单独购买 buyAlone, 我来开团 openGroup'],
  [{}, { hasSeveralGoods: false }, '确认 openGroup'],
  [{}, { isJoining: true }, '去参团 joinGroup'],
  [{}, { isJoining: true, isGroupGoods: false }, '单独购买 buyAlone'],
  [{}, { type: StyleSelectorType.Cart }, '确认 confirm'],
  [{}, { isComplete: false }, '确认 off'],
  [{ stock: null, shelfStatus: false }, {}, '缺货 off'],
  [{ shelfStatus: false }, {}, '已下架 off'],
])('the buttons for %j %j', (details, situation, expected) => {
  const usual = { isComplete: true, isGroupGoods: true, isJoining: false, hasSeveralGoods: true }
  const buttons = getButtons(goods(details), { ...usual, type: StyleSelectorType.Group, ...situation })
  expect(buttons.map(({ label, action }) => `${label} ${action ?? 'off'}`).join(', ')).toBe(expected)
})
