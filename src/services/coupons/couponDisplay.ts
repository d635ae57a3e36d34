import {
  ConsumeChannel,
  ConsumeChannelValue,
  ConsumeCondition,
  CouponDataStatus,
  CouponReceiveStatus,
  CouponType,
  CouponValueType,
} from '@/common/enums/coupon'
import { getAmountUnit, getCouponKind, getCouponValueTypeName } from '@/common/pure/couponTexts'
import { mallMoment } from '@/common/pure/dates'
import { toTenths } from '@/common/pure/prices'
import { toCamel } from '@/common/pure/texts'
import { getImageUrlByGlobal } from '@/store/theme'

import type { ConsumeRule, CouponReceiveRule, CouponValue, MemberReceive } from './coupon'

type ValueParts = [] | [prefix: string, value: string, suffix: string]

const kindName = (couponType: CouponType) => getCouponValueTypeName(couponType) ?? ''

/** The value of a coupon that tells none: often it is the coupon's name. */
function nameValue(
  { value }: CouponValue,
  couponType: CouponType,
  condition: ConsumeCondition | undefined,
): ValueParts {
  const isFree = condition === ConsumeCondition.NoCondition
  if (couponType === CouponType.Gift && value) return ['¥', String(value), '']
  if (couponType === CouponType.Gift && isFree) return ['', '无门槛', '']
  if (couponType === CouponType.Parking) return ['', '全免券', '']
  if (couponType === CouponType.ZedaziCoupon && isFree) return ['', '', '']
  return ['', kindName(couponType), '']
}

/** What stands on a coupon, in three parts of different size; a package of coupons has no value of its own. */
export function transformCouponValue(
  couponValue: CouponValue,
  couponType: CouponType,
  condition?: ConsumeCondition,
): ValueParts {
  if (couponType === CouponType.Package) return []
  const value = String(couponValue.value ?? '')
  // A unit alone says nothing, and "0折" would promise goods for free.
  if (!value && couponValue.type !== CouponValueType.No) return ['', '', '']
  switch (couponValue.type) {
    case CouponValueType.No:
      return nameValue(couponValue, couponType, condition)
    case CouponValueType.Hours:
      return ['', value, '小时']
    case CouponValueType.Times:
      return ['', value, '次']
    case CouponValueType.Discount:
      return ['', String(toTenths(value)), '折']
    case CouponValueType.DynamicDiscount:
      return ['低至', String(toTenths(value)), '折']
    default: {
      const unit = getAmountUnit(couponType)
      return unit === '元' ? ['¥', value, ''] : ['', value, unit]
    }
  }
}

/** From when on a coupon counts. A package says it in its own words. */
export function transformCondition(
  { condition, conditionLowerValue }: ConsumeRule,
  couponType: CouponType,
  packageText = '',
) {
  if (couponType === CouponType.Package) return packageText
  const least = conditionLowerValue ?? 0
  const texts: Partial<Record<ConsumeCondition, string>> = {
    [ConsumeCondition.NoCondition]: getCouponKind(couponType).isMoney ? '无门槛' : '',
    [ConsumeCondition.Money]: `满${least}元可用`,
    [ConsumeCondition.Weight]: `满${least}克可用`,
    [ConsumeCondition.Quantity]: `满${least}件可用`,
  }
  return texts[condition] ?? ''
}

/** All that the member received have run out, and there are no more to receive. */
const isExpired = ({ bindable, coupons }: MemberReceive) =>
  !bindable && !!coupons?.length && coupons.every(({ status }) => status === CouponDataStatus.Expired)

const buttonTexts: Record<CouponReceiveStatus, string> = {
  [CouponReceiveStatus.Normal]: '立即领取',
  [CouponReceiveStatus.StockOut]: '已抢光',
  [CouponReceiveStatus.Received]: '去使用',
  [CouponReceiveStatus.ReceivedAgain]: '再次领取',
  [CouponReceiveStatus.PackageReceived]: '已领取',
  [CouponReceiveStatus.Reminder]: '提醒我',
  [CouponReceiveStatus.Subscribed]: '已订阅',
  [CouponReceiveStatus.Expired]: '已过期',
}

export const transformButtonText = (status: CouponReceiveStatus) => buttonTexts[status]

/**
 * The state of the button with which a coupon is received. In a state that the app does not know, the member may try: a
 * refusal tells why.
 */
export function transformButtonStatus(memberReceive: MemberReceive, isPackage?: boolean) {
  const { couponReceiveStatus, bindable } = memberReceive
  if (isExpired(memberReceive)) return CouponReceiveStatus.Expired
  if (!(couponReceiveStatus in buttonTexts)) return CouponReceiveStatus.Normal
  if (couponReceiveStatus !== CouponReceiveStatus.Received) return couponReceiveStatus
  if (bindable) return CouponReceiveStatus.ReceivedAgain
  return isPackage ? CouponReceiveStatus.PackageReceived : couponReceiveStatus
}

interface Offer {
  memberReceive?: MemberReceive | null
  receiveRule?: CouponReceiveRule | null
}

/**
 * From when on a coupon can be claimed that is still to come, as the back end says. It may notice the moment late: the
 * clock decides what a tap does. A coupon of an activity opens no earlier than that.
 */
export function getOpening({ memberReceive, receiveRule }: Offer, activity?: { startTime: string | null }) {
  const { Reminder, Subscribed } = CouponReceiveStatus
  const status = memberReceive?.couponReceiveStatus
  if (status !== Reminder && status !== Subscribed) return undefined
  const starts = [receiveRule?.receiveStartTime, activity?.startTime]
  return Math.max(...starts.map((start) => mallMoment(start) || 0)) || undefined
}

export function transformButtonClickable(memberReceive: MemberReceive) {
  switch (memberReceive.couponReceiveStatus) {
    case CouponReceiveStatus.Normal:
      return !!memberReceive.bindable
    case CouponReceiveStatus.Received:
      return !isExpired(memberReceive)
    case CouponReceiveStatus.Reminder:
      return true
    default:
      return false
  }
}

/** Where a coupon is used, and its kind. A parking coupon says both with its name. */
export function transformCouponTag(couponType: CouponType, consumeChannel?: ConsumeChannel) {
  const isPlace = consumeChannel && couponType !== CouponType.Parking
  return `${isPlace ? (ConsumeChannelValue[toCamel(consumeChannel)] ?? '') : ''}${kindName(couponType)}`
}

export const transformImageUrl = (couponType: CouponType) =>
  Object.values(CouponType).includes(couponType)
    ? getImageUrlByGlobal(`icon_coupon_center_${couponType.toLowerCase()}.png`)
    : ''
