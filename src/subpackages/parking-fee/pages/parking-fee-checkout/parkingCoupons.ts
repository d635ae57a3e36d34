import Big from 'big.js'

import { CouponAvailableStatus, CouponValueType } from '@/common/enums/coupon'
import { formatPrice } from '@/common/pure/prices'
import type { CarparkCoupon, CarparkCouponRules } from '@/services/parking/carpark'

const isFullExemption = ({ couponValueType }: CarparkCoupon) => couponValueType === CouponValueType.No

export const hasFullExemption = (coupons: CarparkCoupon[]) => coupons.some(isFullExemption)

export const isAmong = (coupons: CarparkCoupon[], { id }: CarparkCoupon) =>
  coupons.some((coupon) => coupon.id === id)

/** No further coupon may be combined with these. */
export const isSelectionFull = (selected: CarparkCoupon[], rules?: CarparkCouponRules | null) =>
  !!rules?.stackedUse && selected.length >= (rules.maxUsedQuantity || Infinity)

/** The selection after a tap on a coupon. */
export function getChangeCoupons(
  selected: CarparkCoupon[],
  tapped: CarparkCoupon,
  rules?: CarparkCouponRules | null,
) {
  const isSelected = isAmong(selected, tapped)
  if (!rules?.stackedUse) return isSelected ? [] : [tapped]
  if (isSelected) return selected.filter(({ id }) => id !== tapped.id)
  if (isSelectionFull(selected, rules)) return selected
  return hasFullExemption([...selected, tapped]) ? [tapped] : [...selected, tapped]
}

const sumOf = (coupons: CarparkCoupon[], type: CouponValueType) =>
  coupons
    .filter(({ couponValueType }) => couponValueType === type)
    .reduce((sum, { couponValue }) => sum.plus(couponValue ?? 0), new Big(0))

function describeOne({ couponValueType, couponValue }: CarparkCoupon) {
  const value = couponValue ?? 0
  if (couponValueType === CouponValueType.Amount) return `-¥${formatPrice(value)}`
  if (couponValueType === CouponValueType.No) return '全免券'
  return value >= 1 ? `-${value}小时` : `-${new Big(value).times(60).toString()}分钟`
}

/** What the applied coupons take off. */
export function selectedCarparkCouponText(coupons: CarparkCoupon[]) {
  if (coupons.length === 1) return describeOne(coupons[0]!)
  const money = sumOf(coupons, CouponValueType.Amount)
  const minutes = sumOf(coupons, CouponValueType.Hours).times(60)
  const parts = [money.gt(0) && `￥${money.toString()}`, minutes.gt(0) && `${minutes.toString()}分钟`].filter(
    Boolean,
  )
  return parts.length ? `共抵扣${parts.join(' , ')}` : ''
}

/** What the coupon line says while none is applied. Until the member's coupons have come, there is no count. */
export const describeAvailability = (status: CouponAvailableStatus | null | undefined, count?: number) =>
  status &&
  {
    [CouponAvailableStatus.NoUse]: '暂无可用',
    [CouponAvailableStatus.NoNeed]: '暂无需使用',
    [CouponAvailableStatus.Available]: count === undefined ? '' : `有${count}张可用`,
  }[status]
