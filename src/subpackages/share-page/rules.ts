import { SharePageActivityEventType as EventType } from '@/common/enums/campaign'
import { CouponType, CouponValueType } from '@/common/enums/coupon'
import { getAmountUnit, getCouponValueTypeName } from '@/common/pure/couponTexts'
import { dateFormat, mallNow, parseDate } from '@/common/pure/dates'
import { pageUrl } from '@/platform/navigation/url'
import type {
  SharePageActivity,
  SharePageCoupon,
  SharePageRewardRecords,
  SharePageRule,
  SharePageStatistics,
} from '@/services/campaigns/sharePage'

const POINT_ICON = 'share-page-icon-point.png'
const COUPON_ICON = 'share-page-icon-coupon.png'

/** The first rule for visits, then the first for registrations. */
export const shownRulesOf = ({ rewards }: SharePageActivity) =>
  [EventType.SharePageVisitorAccess, EventType.SharePageMemberRegister].flatMap(
    (type) => rewards?.find(({ eventType, rewardItem }) => eventType === type && rewardItem) ?? [],
  )

export const rewardInfo = ({ eventType, rewardItem }: SharePageRule, statistics?: SharePageStatistics) =>
  eventType === EventType.SharePageMemberRegister
    ? {
        title: `每邀请${rewardItem.stepValue ?? ''}位好友注册并浏览`,
        icon: 'icon-share-page-member-register.png',
        count: statistics ? (statistics.registerCount ?? 0) : '-',
      }
    : {
        title: `每分享${rewardItem.stepValue ?? ''}位好友访问`,
        icon: 'icon-share-page-visitor-access.png',
        count: statistics ? (statistics.accessCount ?? 0) : '-',
      }

function unitOf(couponType: CouponType, valueType?: CouponValueType) {
  if (valueType === CouponValueType.Amount) return getAmountUnit(couponType)
  return valueType === CouponValueType.Hours ? '小时' : ''
}

function couponReward({ couponType, couponValue, quantity }: SharePageCoupon) {
  if (couponType === CouponType.Package) return { icon: 'share-page-icon-package.png', text: '组合奖励' }
  const unit = unitOf(couponType, couponValue?.type)
  const worth = unit && `${couponValue?.value ?? ''}${unit}`
  const count = quantity && quantity > 1 ? `*${quantity}` : ''
  return { icon: COUPON_ICON, text: `${worth}${getCouponValueTypeName(couponType) ?? '优惠券'}${count}` }
}

export const getRewards = ({ point, coupons }: SharePageRule['rewardItem']) => [
  ...(point ? [{ icon: POINT_ICON, text: `${point}积分` }] : []),
  ...(coupons ?? []).map(couponReward),
]

/** What the member is told of an activity that is not running. */
export function noticeOf({ startTime, endTime }: SharePageActivity) {
  if (parseDate(startTime) > mallNow()) return `活动将于${dateFormat('mm月dd日', startTime)}开始，敬请期待`
  return parseDate(endTime) < mallNow() ? '活动已结束' : undefined
}

/** The newest first. */
export const recordItems = ({ assetRewards, couponRewards }: SharePageRewardRecords) =>
  [
    ...(assetRewards ?? []).map(({ name, rewardValue, rewardTime }) => ({
      icon: POINT_ICON,
      name: `${rewardValue ?? ''}${name ?? ''}`,
      button: '查看',
      url: '/subpackages/my-points/index',
      rewardTime,
    })),
    ...(couponRewards ?? []).map(({ couponId, couponRuleId, couponName, rewardTime }) => ({
      icon: COUPON_ICON,
      name: couponName,
      button: '去使用',
      url: pageUrl('/subpackages/send-coupon/pages/coupon-details/index', {
        couponRuleId,
        couponDataId: couponId,
      }),
      rewardTime,
    })),
  ].sort((one, other) => (other.rewardTime ?? 0) - (one.rewardTime ?? 0))
