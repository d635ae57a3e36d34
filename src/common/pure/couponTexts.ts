import { type CouponKind, couponKinds, CouponType, CouponValueType } from '@/common/enums/coupon'

interface CouponValue {
  couponType?: string | null
  couponValueType?: string | null
  couponValue?: number | string | null
}

/** Nothing is known of a kind that only the back end has. */
export const getCouponKind = (couponType?: string | null): Partial<CouponKind> =>
  (couponKinds as Partial<Record<string, CouponKind>>)[couponType ?? ''] ?? {}

/** What an amount on a coupon counts: yuan, unless its kind counts something else. */
export const getAmountUnit = (couponType?: string | null) => getCouponKind(couponType).unit || '元'

/** What a coupon is worth, for example "10元"; nothing for kinds that are worth no number. */
export function getCouponValueText(coupon: CouponValue, withUnit = false) {
  const { couponType, couponValueType, couponValue } = coupon
  const parking = couponType === CouponType.Parking
  if (parking && couponValueType === CouponValueType.No) return '全免'
  const parkingUnit = couponValueType === CouponValueType.Amount ? '元' : '小时'
  const unit = parking ? parkingUnit : getCouponKind(couponType).unit
  if (!unit || couponValue == null || couponValue === '') return ''
  return `${couponValue}${withUnit ? unit : ''}`
}

/** The name of a kind of coupon, unless the coupon brings one of its own. */
export const getCouponValueTypeName = (couponType?: string | null, name?: string | null) =>
  name || getCouponKind(couponType).name
