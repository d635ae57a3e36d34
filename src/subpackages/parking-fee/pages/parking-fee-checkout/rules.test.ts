import { CouponAvailableStatus, CouponValueType } from '@/common/enums/coupon'

import { describeBenefit, splitPayable } from './feeTexts'
import { describeAvailability, getChangeCoupons, selectedCarparkCouponText } from './parkingCoupons'

const coupon = (id: number, couponValueType: CouponValueType, couponValue?: number) => ({
  id,
  couponValueType,
  couponValue,
})
const five = coupon(1, CouponValueType.Amount, 5)
const hour = coupon(2, CouponValueType.Hours, 1)
const half = coupon(3, CouponValueType.Hours, 0.5)
const free = coupon(4, CouponValueType.No)

test.each([
  ['-¥5.00', [five]],
  ['-1小时', [hour]],
  ['-30分钟', [half]],
  ['全免券', [free]],
  ['共抵扣￥5 , 60分钟', [five, hour]],
  ['共抵扣90分钟', [hour, half]],
  ['共抵扣￥0.3', [coupon(5, CouponValueType.Amount, 0.1), coupon(6, CouponValueType.Amount, 0.2)]],
])('applied coupons read %s', (text, coupons) => expect(selectedCarparkCouponText(coupons)).toBe(text))

test('coupons that have not come yet are not counted as none', () => {
  const describe = (count?: number) => describeAvailability(CouponAvailableStatus.Available, count)
  expect([describe(), describe(2)]).toEqual(['', '有2张可用'])
})

const two = { stackedUse: true, maxUsedQuantity: 2 }

test.each([
  ['alone, another replaces it', null, [five], hour, [hour]],
  ['alone, a second tap drops it', null, [five], five, []],
  ['combined, one is dropped', two, [five, hour], five, [hour]],
  ['a third is refused', two, [five, hour], half, [five, hour]],
  ['0 is no limit', { ...two, maxUsedQuantity: 0 }, [five, hour], half, [five, hour, half]],
  ['an exemption replaces the others', two, [five], free, [free]],
  ['another replaces an exemption', two, [free], five, [five]],
])('choosing coupons: %s', (_, rules, selected, tapped, expected) =>
  expect(getChangeCoupons(selected, tapped, rules)).toEqual(expected),
)

test.each([
  [{ consumeTotalAmount: '150' }, '消费金额满100，可用120分钟'],
  [{ consumeTotalAmount: '50', limitMemberCardLevel: true }, '金卡， 可用0分钟'],
  [{ consumeTotalAmount: '0', ruleConsume: '0', deductionType: 'SPECIFY_VALUE' }, ' 可用￥2'],
])('the benefit %j reads "%s"', (change, subtitle) => {
  const benefit = { deductionType: 'HOUR', ruleDiscount: '2', ruleConsume: '100', ...change }
  expect(describeBenefit(benefit, '金卡').subtitle).toBe(subtitle)
})

test("the amount to pay keeps the back end's decimals, two at most", () => {
  expect(['12', '12.5', '12.345'].map((amount) => splitPayable(amount).join('.'))).toEqual([
    '12.00',
    '12.5',
    '12.34',
  ])
})
