/*
 * Runs the coupon, date and price helpers once with null and once with undefined, and expects an
 * empty result from each instead of an error.
 */
import { CouponType } from '@/common/enums/coupon'

import { getCouponValueText, getCouponValueTypeName } from './couponTexts'
import { dateFormat, iosTimeStringFomat } from './dates'
import { formatPointAmount } from './prices'

test.each([null, undefined])('a value that is %s is written as nothing', (absent) => {
  expect(getCouponValueText({ couponType: CouponType.Cash, couponValue: absent }, true)).toBe('')
  expect(getCouponValueTypeName(absent, absent)).toBeUndefined()
  expect(dateFormat('YYYY-mm-dd', absent)).toBe('')
  expect(iosTimeStringFomat(absent)).toBe('')
  // An amount falls back to the number 0, not to an empty text.
  expect(formatPointAmount(absent)).toBe(0)
})
