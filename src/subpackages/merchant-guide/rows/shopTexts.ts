/*
 * Turns the raw fields of a shop into the short texts of rows and cards. The functions are pure
 * and take a partial shop, so missing or null fields lead to shorter texts rather than errors.
 */
import { MerchantGuideLeftTypes } from '@/common/enums/merchant'
import type { MerchantItem } from '@/services/merchants/storeGuide'

type Shop = Partial<MerchantItem>

/**
 * A quantity of 0 counts like a missing one and gives 即将开售.
 */
export const salesText = ({ salesQuantity }: Shop) => (salesQuantity ? `${salesQuantity}件在售` : '即将开售')

export const floorsText = ({ floors }: Shop) =>
  floors
    ?.map(({ floorName, floorAddress }) => [floorName, floorAddress].filter(Boolean).join('-'))
    .join(',') ?? ''

export const categoriesOf = ({ tags }: Shop) =>
  (tags ?? []).filter(({ type }) => type === MerchantGuideLeftTypes.Category).map(({ name }) => name)

/** "餐饮美食｜L1" */
export function categoriesAndFloor(shop: Shop) {
  // Any tag brings the bar, not just a category.
  const bar = shop.tags?.length ? '｜' : ''
  // Where both sources name a floor, both are shown, each with its own bar: 甲｜L1｜L2.
  const floors = [shop.floorName, shop.merchantFloors?.[0]?.subsiteFloorName].filter(Boolean)
  return categoriesOf(shop).join(' ') + floors.map((floor) => `${bar}${floor ?? ''}`).join('')
}

/** The words of each rule alternate: plain, stressed, plain … */
export function pointRulesOf({ promotion }: Shop) {
  const { lowerValue, awardValue, festivalTimes, birthdayTimes } = promotion ?? {}
  const rules: { label: string; words: string[] }[] = []
  // Half a rule would read as nonsense, so both values must be there and above 0.
  if (lowerValue && awardValue)
    rules.push({ label: '到店消费', words: ['每满', `${lowerValue}`, '元,送', `${awardValue}`, '积分'] })
  if (festivalTimes) rules.push({ label: '活动日', words: ['积分', `x${festivalTimes}`] })
  if (birthdayTimes) rules.push({ label: '会员生日', words: ['积分', `x${birthdayTimes}`] })
  return rules
}
