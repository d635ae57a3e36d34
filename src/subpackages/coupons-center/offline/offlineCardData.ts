import {
  ConsumeCondition,
  CouponRuleSource,
  CouponValueType,
  FrontThirdCouponItemCouponType as Type,
  FrontThirdCouponStatus,
  ThirdCouponLotteryStatus,
} from '@/common/enums/coupon'
import type { CouponCardData } from '@/features/coupons/card/couponCardData'
import type { ThirdCouponItem } from '@/services/coupons/thirdCoupon'
import { getImageUrlByGlobal } from '@/store/theme'

type Coupon = ThirdCouponItem['coupon']

const isSet = (figure: Coupon['value']): figure is NonNullable<Coupon['value']> => !!Number(figure)

export const isUsable = ({ status }: Coupon) => status === FrontThirdCouponStatus.Available

/** The picture of a coupon that has none of its own, unless its value takes that place. */
export function standInPicture({ couponType, originValue }: Coupon, isSimple: boolean) {
  const ofType = `third-${couponType}-coupon.png`
  if (couponType === Type.Lottery || couponType === Type.Gift)
    return isSimple ? `coupon/icon-coupon-cover-${couponType.toLowerCase()}.png` : ofType
  if (isSet(originValue)) return undefined
  if (couponType === Type.Cash) return ofType
  return isSimple ? 'coupon/icon-coupon-cover-default.png' : 'third-coupon.png'
}

export function offlineCardData(coupon: Coupon, isSimple: boolean): CouponCardData {
  const { couponName, couponType } = coupon
  const standIn = standInPicture(coupon, isSimple)
  const isDiscount = couponType === Type.Discount || couponType === Type.DynamicDiscount
  return {
    couponRule: {
      name: couponName,
      couponType,
      instructions: coupon.instructions,
      couponTypeName: coupon.couponTypeDict,
    },
    consumeRule: {
      condition: ConsumeCondition.NoCondition,
      thresholdDescription: coupon.thresholdDescription,
    },
    couponValue: {
      type: isDiscount ? CouponValueType.Discount : CouponValueType.Amount,
      value: coupon.originValue,
      dynamicTypeValue: coupon.dynamicDiscountCouponCardLevelName,
    },
    period: { startDate: coupon.beginDate, endDate: coupon.endDate, permanent: coupon.permanent },
    pictureUrl: coupon.pictureUrl || (standIn && getImageUrlByGlobal(standIn)),
    qrcodeConfig: {
      couponNo: coupon.couponCode,
      couponCheckCode: coupon.dynamicCode,
      couponName,
      disabled: !isUsable(coupon),
      couponRuleSource: CouponRuleSource.Offline,
      showCouponNo: couponType !== Type.Balance,
    },
  }
}

export const hidesRule = ({ couponType, originValue }: Coupon) =>
  couponType === Type.Lottery || !isSet(originValue)

const lotteryLabels = {
  [ThirdCouponLotteryStatus.NotStarted]: '即将开始',
  [ThirdCouponLotteryStatus.AlreadyReward]: '已中奖',
  [ThirdCouponLotteryStatus.NotReward]: '未中奖',
  [ThirdCouponLotteryStatus.ExistLottery]: '抽奖中',
}

export const getCouponLabel = ({ coupon, targetActivity }: ThirdCouponItem) =>
  coupon.couponType === Type.Lottery && targetActivity?.status
    ? lotteryLabels[targetActivity.status]
    : undefined

export const drawLinesOf = ({ coupon: { value, originValue }, targetActivity }: ThirdCouponItem) =>
  targetActivity && isSet(originValue) && isSet(value)
    ? [`抽奖次数：${value}/${originValue}`, `抽奖时间：${targetActivity.startTime ?? ''}`]
    : []

/** A coupon that does not name its type borrows the name from the first in the list that does. */
export function couponTypeLabelMapOf(entries: ThirdCouponItem[]) {
  const names: Record<string, string | undefined> = {}
  for (const { coupon } of entries) names[coupon.couponType] ||= coupon.couponTypeDict ?? undefined
  return names
}
