import { ConditionTypeEnum, RewardTypeEnum } from '@/common/enums/product'
import type { CartReward, CartShortReward } from '@/store/records/cart'

const units: Partial<Record<ConditionTypeEnum, string>> = {
  [ConditionTypeEnum.Amount]: '元',
  [ConditionTypeEnum.Quantity]: '件',
  [ConditionTypeEnum.Weight]: '克',
}

/** The kinds of promotion whose presents the member chooses. */
const withPresents: Partial<Record<RewardTypeEnum, { promise: string; choose: string; change: string }>> = {
  [RewardTypeEnum.SendPresent]: { promise: '可享赠品', choose: '选择赠品', change: '重新选择' },
  [RewardTypeEnum.WithAdditional]: { promise: '可享低价换购', choose: '去换购', change: '重新换购' },
}

export const hasPresents = ({ rewardType }: CartShortReward) => rewardType in withPresents

export const getChosenPresents = ({ presents }: CartReward) => (presents ?? []).filter(({ select }) => select)

export function getGuideContent({ conditionType, lowerValue, rewardType, promotionName }: CartShortReward) {
  const promise = withPresents[rewardType]?.promise
  if (!promise) return promotionName
  const unit = conditionType && units[conditionType]
  return `${unit ? `满${lowerValue ?? 0}${unit}` : '无条件'}${promise}`
}

export function getGuideLabel(reward: CartReward) {
  const labels = withPresents[reward.rewardType]
  if (!labels) return '再逛逛'
  return getChosenPresents(reward).length > 0 ? labels.change : labels.choose
}
