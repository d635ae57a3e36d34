import {
  ConsumeCondition,
  CouponDataStatus,
  CouponReceiveStatus,
  CouponType,
  CouponValueType,
} from '@/common/enums/coupon'

import {
  transformButtonClickable,
  transformButtonStatus,
  transformCondition,
  transformCouponValue,
  transformImageUrl,
} from './couponDisplay'

const { Gift, Cash, Parking, Package, Freight, Lottery } = CouponType
/** A kind that only the back end has. */
const Other = 'OTHER' as CouponType
const { NoCondition, Money, Quantity } = ConsumeCondition

test.each([
  [{ type: CouponValueType.Amount, value: 20 }, Cash, Money, ['¥', '20', '']],
  [{ type: CouponValueType.Amount, value: 20 }, Package, Money, []],
  [{ type: CouponValueType.Amount, value: 5 }, Lottery, Money, ['', '5', '次']],
  [{ type: CouponValueType.Discount }, Cash, Money, ['', '', '']],
  [{ type: CouponValueType.Hours, value: 2 }, Parking, NoCondition, ['', '2', '小时']],
  [{ type: CouponValueType.Discount, value: 0.57 }, Cash, Money, ['', '5.7', '折']],
  [{ type: CouponValueType.DynamicDiscount, value: 0.75 }, Cash, Money, ['低至', '7.5', '折']],
  [{ type: CouponValueType.No, value: 30 }, Gift, Money, ['¥', '30', '']],
  [{ type: CouponValueType.No }, Gift, NoCondition, ['', '无门槛', '']],
  [{ type: CouponValueType.No }, Gift, Money, ['', '礼品券', '']],
  [{ type: CouponValueType.No }, Parking, Money, ['', '全免券', '']],
  [{ type: CouponValueType.No }, Other, Money, ['', '', '']],
  [{ type: CouponValueType.Amount, value: 20 }, Other, NoCondition, ['¥', '20', '']],
])('%j of kind %s, on condition %s, shows %j', (value, kind, condition, parts) => {
  expect(transformCouponValue(value, kind, condition)).toEqual(parts)
})

test.each([
  [NoCondition, Freight, '无门槛'],
  [NoCondition, Gift, ''],
  [NoCondition, Other, ''],
  [Money, Gift, '满5元可用'],
  [Quantity, Cash, '满5件可用'],
  [Money, Package, '内含3张'],
])('condition %s of kind %s reads "%s"', (condition, kind, text) => {
  expect(transformCondition({ condition, conditionLowerValue: 5 }, kind, '内含3张')).toBe(text)
})

const { Received, ReceivedAgain, PackageReceived, Expired, Normal, StockOut } = CouponReceiveStatus
const old = [{ id: 1, status: CouponDataStatus.Expired }]

test.each([
  [{ couponReceiveStatus: Received }, false, Received, true],
  [{ couponReceiveStatus: Received }, true, PackageReceived, true],
  [{ couponReceiveStatus: Received, bindable: true }, true, ReceivedAgain, true],
  [{ couponReceiveStatus: Received, coupons: old }, true, Expired, false],
  [{ couponReceiveStatus: Received, coupons: old, bindable: true }, false, ReceivedAgain, true],
  [{ couponReceiveStatus: Normal, bindable: true }, false, Normal, true],
  [{ couponReceiveStatus: Normal }, false, Normal, false],
  [{ couponReceiveStatus: StockOut, bindable: true }, false, StockOut, false],
  [{ couponReceiveStatus: 'OTHER' as CouponReceiveStatus }, false, Normal, false],
])('who stands to a coupon as in %j, package %s, has the button %s, to press: %s', (...row) => {
  const [memberReceive, isPackage, status, clickable] = row
  expect(transformButtonStatus(memberReceive, isPackage)).toBe(status)
  expect(transformButtonClickable(memberReceive)).toBe(clickable)
})

test('a kind of coupon that nobody knows has no icon', () => {
  expect(transformImageUrl(CouponType.VazivuvCash)).toMatch(/\/global\/icon_coupon_center_vazivuv_cash\.png$/)
  expect(transformImageUrl(Other)).toBe('')
})
