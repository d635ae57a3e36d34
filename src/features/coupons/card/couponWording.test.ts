import {
  ConsumeCondition,
  CouponType,
  CouponValueType as Worth,
  FrontThirdCouponItemCouponType as PartnerType,
} from '@/common/enums/coupon'

import type { CouponCardData } from './couponCardData'
import { describeCondition, describeRule, describeType, describeValue, type Piece } from './couponWording'

const free = { condition: ConsumeCondition.NoCondition }
const from100 = { condition: ConsumeCondition.Money, conditionLowerValue: 100 }
const read = (pieces: Piece[]) => pieces.map(([, text]) => text).join('')

const couponOf = (
  couponType: CouponType | PartnerType,
  type: Worth,
  value: number | null,
  consumeRule: CouponCardData['consumeRule'],
): CouponCardData => ({ couponRule: { couponType }, couponValue: { type, value }, consumeRule })

test.each([
  [couponOf(CouponType.Cash, Worth.Amount, 10, from100), '￥10', ' 满100元可用', '10元 满100元可用'],
  [couponOf(CouponType.Cash, Worth.Amount, 10, free), '￥10', '', '10元无门槛'],
  [couponOf(CouponType.Gift, Worth.No, null, free), '礼品', '', '无门槛'],
  [
    couponOf(CouponType.Gift, Worth.No, null, {
      condition: ConsumeCondition.Quantity,
      conditionLowerValue: 2,
    }),
    '礼品',
    ' 满2件可用',
    '礼品 满2件可用',
  ],
  [couponOf(CouponType.Parking, Worth.No, null, free), '全免', '', '全免券'],
  [couponOf(CouponType.Parking, Worth.Hours, 2, null), '2小时', '', '2小时'],
  [couponOf(CouponType.Lottery, Worth.Times, 5, null), '5次', '', '5次'],
  [couponOf(CouponType.ZedaziCoupon, Worth.No, 0, from100), '礼品', ' 满100元可用', ' 满100元可用'],
  [couponOf(CouponType.Package, Worth.No, null, from100), '组合券包', ' 满100元可用', '组合券包'],
  [couponOf(PartnerType.Discount, Worth.Amount, 0.68, free), '6.8折', '', '6.8折'],
  [couponOf(CouponType.Cash, Worth.Discount, null, from100), '', ' 满100元可用', ' 满100元可用'],
  [
    couponOf(CouponType.Cash, Worth.Amount, 5, { ...from100, condition: ConsumeCondition.Weight }),
    '￥5',
    '',
    '5元',
  ],
  [
    couponOf(CouponType.Cash, Worth.Amount, 5, { ...from100, consumeRuleDescription: '甲' }),
    '￥5',
    '甲',
    '5元 满100元可用',
  ],
  [
    couponOf(CouponType.Cash, Worth.Amount, 5, { consumeRuleDescription: '甲', thresholdDescription: '乙' }),
    '￥5',
    '乙',
    '5元乙',
  ],
  [{ couponRule: null, couponValue: null, consumeRule: null }, '', '', ''],
])('%j reads "%s", "%s", and beside a picture "%s"', (coupon, value, condition, rule) => {
  expect(read(describeValue(coupon, 'symbol'))).toBe(value)
  expect(describeCondition(coupon)).toBe(condition)
  const line = describeRule(coupon)
  expect(read(line.value) + line.threshold).toBe(rule)
})

test('a discount names its card level, except on its own page', () => {
  const coupon = { couponValue: { type: Worth.DynamicDiscount, value: '0.57', dynamicTypeValue: '金卡' } }
  expect(read(describeValue(coupon, 'symbol'))).toBe('金卡 5.7折')
  expect(read(describeValue(coupon, 'symbol', 'CouponDetail'))).toBe('低至5.7折')
})

test("a coupon's own label goes before a table, and a table replaces the usual one whole", () => {
  const couponRule = { couponType: CouponType.Cash }
  expect(describeType({ couponRule })).toBe('代金券')
  expect(describeType({ couponRule }, { couponTypeLabelMap: { GIFT: '礼券' } })).toBe('')
  expect(
    describeType(
      { couponRule: { ...couponRule, couponTypeName: '餐券' } },
      { couponTypeLabelMap: { CASH: '现金券' } },
    ),
  ).toBe('餐券')
})
