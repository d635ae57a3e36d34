import type { LevelUpgrade } from '@/services/member/memberCardLevel'
import { getMemberCenterPointsNames } from '@/store/tenant'

import type { Around } from './settings'

/** How much of the way to the next level lies behind the member, in per cent; it may be more than 100. */
function getPercentage({ currentExperienceValue, nextLevelInfo }: LevelUpgrade, withoutThreshold: number) {
  if (!currentExperienceValue) return 0
  const threshold = nextLevelInfo?.experienceValueThreshold
  return threshold ? (currentExperienceValue / threshold) * 100 : withoutThreshold
}

/** The width of a bar's fill. */
export const getUpgradeProgressWidth = (upgrade: LevelUpgrade) => {
  if (!upgrade.currentExperienceValue) return 0
  return upgrade.currentLevelIsMaxLevel ? ('100%' as const) : (`${getPercentage(upgrade, 100)}%` as const)
}

/** Where the bubble stands, in per cent of its bar. */
export function getBubblePlace(upgrade: LevelUpgrade) {
  if (upgrade.currentLevelIsMaxLevel || upgrade.nextLevelInfo?.gainAnyExperienceUpgrade) return 100
  return Math.min(Math.max(getPercentage(upgrade, 0), 1), 100)
}

/** Until it is known, neither value is 0. */
const unknown = '-'

export const getOwnValue = (upgrade?: LevelUpgrade) =>
  upgrade ? (upgrade.currentExperienceValue ?? 0) : unknown

export const getNeededValue = (upgrade?: LevelUpgrade) =>
  upgrade ? (upgrade.nextLevelInfo?.upgradeNeedExperienceValue ?? 0) : unknown

/** What brings the next level. */
export function describeUpgrade(upgrade: LevelUpgrade, { prefix, suffix }: Around = {}) {
  if (upgrade.currentLevelIsMaxLevel) return '您已升至最高卡级'
  if (upgrade.nextLevelInfo?.gainAnyExperienceUpgrade) return '消费任意金额升级'
  const name = getMemberCenterPointsNames()
  return `${prefix || '再获取'}${getNeededValue(upgrade)}${suffix || `${name}升级`}`
}
