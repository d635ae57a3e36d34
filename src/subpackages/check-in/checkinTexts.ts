import { CheckinAssetRewardsType } from '@/common/enums/member'
import { dateFormat } from '@/common/pure/dates'
import type {
  CheckinActivity,
  CheckinRecord,
  CheckinReward,
  CheckinRewardRule,
} from '@/services/member/checkIn'

export const assetNames: Record<CheckinAssetRewardsType, string> = {
  [CheckinAssetRewardsType.Point]: '积分',
  [CheckinAssetRewardsType.Experience]: '成长值',
  [CheckinAssetRewardsType.Gold]: '金币',
}

/** Names each reward: "20积分", "停车券2张". */
export const getRuleRewardsText = (
  assetRewards: CheckinReward['assetRewards'],
  couponRewards: CheckinReward['couponRewards'],
) => [
  ...(assetRewards ?? []).map(({ type, value }) => `${value ?? ''}${assetNames[type] ?? ''}`),
  ...(couponRewards ?? []).map(
    ({ name, quantity }) => `${name ?? ''}${quantity && quantity > 1 ? `${quantity}张` : ''}`,
  ),
]

/** Which days count: those in a row, as soon as there are rewards for them. */
export function getSignTypeInfo(activity?: CheckinActivity) {
  if (activity?.continuonsCheckinRuleVos?.length) return '连续'
  return activity?.totalCheckinRuleVos?.length ? '累计' : ''
}

const isOpen = ({ receivedReward }: CheckinRewardRule) => !receivedReward

/** The next reward and how far it is, or nothing when the member has them all. */
export function getTotalOrContinuousTips(
  { totalCheckinRuleVos, continuonsCheckinRuleVos }: CheckinActivity,
  { totalCount, continuousCheckinCount }: CheckinRecord,
) {
  const describe = (kind: string, rule: CheckinRewardRule, count?: number | null) => {
    const rewards = getRuleRewardsText(rule.assetRewards, rule.couponRewards).join('/')
    return `再${kind}签${Number(rule.conditionValue) - (count ?? 0)}天，可获得 ${rewards}`
  }
  const total = totalCheckinRuleVos?.find(isOpen)
  if (total) return describe('累计', total, totalCount)
  const continuous = continuonsCheckinRuleVos?.find(isOpen)
  return continuous && describe('连续', continuous, continuousCheckinCount)
}

/** All that can be earned, a line for each rule. */
export function checkinTaskDescInfo({
  daysRewardRuleVo: daily,
  totalCheckinRuleVos: total,
  continuonsCheckinRuleVos: continuous,
}: CheckinActivity) {
  const rewardsOf = ({ assetRewards, couponRewards }: CheckinReward) =>
    getRuleRewardsText(assetRewards, couponRewards).join('、')
  const describe = (kind: string) => (rule: CheckinRewardRule) =>
    `${kind}签到${rule.conditionValue}天，可获得 ${rewardsOf(rule)}`
  return [
    ...(daily ? [`每日签到可获得${rewardsOf(daily)}`] : []),
    ...(total ?? []).map(describe('累计')),
    ...(continuous ?? []).map(describe('连续')),
    ...(continuous?.length ? ['断签重新开始计算'] : []),
  ]
}

export function getRules(activity: CheckinActivity) {
  const [start = '', end = ''] = [activity.startTime, activity.endTime].map((time) =>
    dateFormat('YYYY.mm.dd', time),
  )
  return [`活动时间：${start}-${end}`, '每位会员每天可签到一次', ...checkinTaskDescInfo(activity)].join('\n')
}
