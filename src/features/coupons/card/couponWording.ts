import {
  ConsumeChannelDescriptionEnum as Channel,
  ConsumeCondition,
  CouponType,
  CouponValueType,
  FrontThirdCouponItemCouponType as PartnerType,
} from '@/common/enums/coupon'
import { getAmountUnit, getCouponKind, getCouponValueTypeName } from '@/common/pure/couponTexts'
import { toTenths } from '@/common/pure/prices'

import type { CouponCardData, TagConfig } from './couponCardData'

/** A part of a coupon's value, and how it is drawn. */
export type Piece = [kind: 'figure' | 'unit' | 'word' | 'longWord', text: string]

const partnerTypeLabels: Record<string, string | undefined> = {
  [PartnerType.Discount]: '折扣券',
  [PartnerType.Facevalue]: '面值券',
}

const channelLabels: Record<string, string | undefined> = {
  [Channel.Online]: '线上',
  [Channel.Offline]: '线下',
  [Channel.OnlineAndOffline]: '全渠道',
}

export function describeType({ couponRule }: CouponCardData, config?: TagConfig) {
  const type = couponRule?.couponType ?? ''
  const labels = config?.couponTypeLabelMap
  const label = labels ? labels[type] : getCouponValueTypeName(type, partnerTypeLabels[type])
  return couponRule?.couponTypeName || label || ''
}

export const describeChannel = ({ couponRule }: CouponCardData) =>
  channelLabels[couponRule?.consumeChannelDescription ?? ''] ?? ''

const factsOf = ({ couponRule, couponValue, consumeRule }: CouponCardData) => ({
  type: couponRule?.couponType,
  valueType: couponValue?.type,
  figure: String(couponValue?.value ?? ''),
  isFree: consumeRule?.condition === ConsumeCondition.NoCondition,
})

export function isForParkingHours(coupon: CouponCardData) {
  const { type, valueType } = factsOf(coupon)
  return type === CouponType.Parking && valueType === CouponValueType.Hours
}

/** Nothing for a coupon that is no discount, and no words for a discount that nobody has named. */
function describeDiscount(coupon: CouponCardData, pageSource?: string): Piece[] | undefined {
  const { type, valueType, figure } = factsOf(coupon)
  const isDynamic = valueType === CouponValueType.DynamicDiscount
  const isOfPartner = type === PartnerType.Discount || type === PartnerType.DynamicDiscount
  if (!isOfPartner && !isDynamic && valueType !== CouponValueType.Discount) return undefined
  if (!figure) return []
  const pieces: Piece[] = [
    ['figure', String(toTenths(figure))],
    ['unit', '折'],
  ]
  const level = coupon.couponValue?.dynamicTypeValue
  if (!pageSource && level) pieces.unshift(['unit', `${level} `])
  if (pageSource === 'CouponDetail' && isDynamic) pieces.unshift(['unit', '低至'])
  return pieces
}

/** The value in the left panel of a card. */
export function describeValue(
  coupon: CouponCardData,
  unit?: 'symbol' | 'text',
  pageSource?: string,
): Piece[] {
  const { type, valueType, figure, isFree } = factsOf(coupon)
  if (type === CouponType.Package) return [['longWord', '组合券包']]
  if (type === CouponType.Gift) return [['word', isFree && unit === 'text' ? '无门槛' : '礼品']]
  if (isForParkingHours(coupon))
    return [
      ['figure', figure],
      ['unit', '小时'],
    ]
  if (type === CouponType.Parking && valueType === CouponValueType.No) return [['word', '全免']]
  if (type === CouponType.ZedaziCoupon && valueType === CouponValueType.No) return [['word', '礼品']]
  const discount = describeDiscount(coupon, pageSource)
  if (discount) return discount
  if (!figure) return []
  const counted = getAmountUnit(type)
  if (unit === 'symbol' && counted === '元')
    return [
      ['unit', '￥'],
      ['figure', figure],
    ]
  return unit
    ? [
        ['figure', figure],
        ['unit', counted],
      ]
    : [['figure', figure]]
}

function describeThreshold(coupon: CouponCardData, showNoCondition?: boolean) {
  const { type, isFree } = factsOf(coupon)
  const { condition, conditionLowerValue } = coupon.consumeRule ?? {}
  if (isFree) return showNoCondition && getCouponKind(type).isMoney ? '无门槛' : ''
  if (conditionLowerValue == null) return ''
  if (condition === ConsumeCondition.Money) return ` 满${conditionLowerValue}元可用`
  return condition === ConsumeCondition.Quantity ? ` 满${conditionLowerValue}件可用` : ''
}

/** The threshold under the value. */
export const describeCondition = (coupon: CouponCardData, showNoCondition?: boolean) =>
  coupon.consumeRule?.thresholdDescription ||
  coupon.consumeRule?.consumeRuleDescription ||
  describeThreshold(coupon, showNoCondition)

function describeRuleValue(coupon: CouponCardData, pageSource?: string): Piece[] {
  const { type, valueType, figure, isFree } = factsOf(coupon)
  if (type === CouponType.Gift) return [['unit', isFree ? '无门槛' : '礼品']]
  if (isForParkingHours(coupon))
    return [
      ['figure', figure],
      ['word', '小时'],
    ]
  if (type === CouponType.Parking && valueType === CouponValueType.No) return [['figure', '全免券']]
  return (
    describeDiscount(coupon, pageSource) ??
    (Number(figure)
      ? [
          ['figure', figure],
          ['unit', getAmountUnit(type)],
        ]
      : [])
  )
}

/** Value and threshold in one line, for a card whose left panel shows a picture. */
export function describeRule(
  coupon: CouponCardData,
  pageSource?: string,
): { value: Piece[]; threshold: string } {
  if (coupon.couponRule?.couponType === CouponType.Package)
    return { value: [['word', '组合券包']], threshold: '' }
  return {
    value: describeRuleValue(coupon, pageSource),
    threshold: coupon.consumeRule?.thresholdDescription || describeThreshold(coupon, true),
  }
}
