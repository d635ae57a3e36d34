import { CouponType } from '@/common/enums/coupon'
import { describeDistance } from '@/features/mall/describeDistance'

import { getCouponPurchaseData } from './couponPurchaseData'

const period = { startTimeStr: '5月1日', endTimeStr: '6月1日' }

test.each([
  [{ period }, '5月1日~6月1日'],
  [{ period, dynamicEffectivePeriod: 30 }, '在5月1日~6月1日时间内，绑定后30天内有效；'],
  [{ period: null, dynamicEffectivePeriod: 30 }, '绑定后30天内有效；'],
  [null, ''],
])('the validity %j reads "%s"', (consumeEffectivePeriodRule, text) => {
  const item = { quantity: 1, couponRule: { couponType: CouponType.Cash }, consumeEffectivePeriodRule }
  expect(getCouponPurchaseData([item])?.period).toBe(text)
})

test.each([
  [0.8523, '距您852米'],
  [1, '距您1000米'],
  [1.0001, '距您1.00公里'],
  [2.3457, '距您2.35公里'],
])('%d km read %s', (kilometres, text) => {
  expect(describeDistance(kilometres)).toBe(text)
})
