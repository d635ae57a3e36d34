import { UpstreamSystem, VirtualOrderStatus, VirtualProductTypeEnum } from '@/common/enums/virtualProduct'
import type { BoughtCouponGroup } from '@/services/virtual-goods/virtualOrder'

import { getTimeString, getTips, listFacts } from './orderTexts'

test.each([
  [90_061_000, '请于 1天01:01:01 内支付，超时订单将关闭'],
  [59_000, '请于 00:00:59 内支付，超时订单将关闭'],
  [0, ''],
])('with %d ms to pay, the tip is "%s"', (left, tip) => {
  expect(getTips({ status: VirtualOrderStatus.Create, isGroupInProgress: false }, left)).toBe(tip)
})

test.each([
  ['BALANCE', '2024-01-01 00:00:00', '2024-05-31 23:59:59', '2024.05.31'],
  ['BALANCE', '2024-01-01 00:00:00', null, ''],
  ['CASH', null, '2024-05-31 23:59:59', ''],
  ['CASH', '-', '2024-05-31 23:59:59', '-~2024.05.31'],
])('a %s coupon from %s to %s reads "%s"', (couponType, startTime, endTime, text) => {
  expect(getTimeString({ couponRule: { couponType, startTime, endTime } } as BoughtCouponGroup)).toBe(text)
})

test('the facts leave out what is nothing, and hide the middle of the mobile number', () => {
  const order = {
    orderId: 1,
    orderType: VirtualProductTypeEnum.CreditEshop,
    totalAmount: 9.9,
    payableAmount: 0,
    pointDeduction: 100,
    upstreamMerchantTotalDiscountAmount: 9.9,
    upstreamPlatformTotalDiscountAmount: 0,
  }
  const facts = Object.fromEntries(
    listFacts({ ...order, upstreamSystem: UpstreamSystem.Douyin }, '13812345678'),
  )
  expect(facts).toMatchObject({
    商品总价: '¥9.90+100积分',
    抖音商家优惠: '-¥9.90',
    实付金额: '100积分',
    手机号码: '138****5678',
  })
  expect(facts).not.toHaveProperty('抖音平台优惠')
  expect(listFacts(order).flat()).not.toContain('抖音商家优惠')
})
