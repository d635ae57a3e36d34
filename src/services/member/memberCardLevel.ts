import type { RetentionStatus } from '@/common/enums/member'
import type { MemberCard } from '@/store/slices/memberCard'

import { type Answer, get, getList, type Id } from '../client'

export interface MemberCardLevel {
  id: string
  /** Shown to every member, not only to those who hold the level. */
  isShowBenefit: boolean | null
  cardCoverUrl?: string | null
  /** Rich text. */
  description?: string | null
  rights?: { id: Id; iconUrl: string | null; name: string | null; context?: string | null }[] | null
}

/** What the member still has to do to keep the level. */
export interface LevelRetention {
  retentionStatus: RetentionStatus | null
  retentionDeadline?: string | null
  needExperienceValue?: number | null
  needConsumptionQuantityValue?: number | null
}

/** How far the member is from the next level. */
export interface LevelUpgrade {
  currentExperienceValue?: number | null
  currentConsumptionQuantity?: number | null
  currentSaleAmount?: number | null
  currentLevelIsMaxLevel: boolean | null
  nextLevelInfo?: {
    levelName?: string | null
    experienceValueThreshold: number | null
    upgradeNeedExperienceValue: number | null
    /** Any purchase brings the level. */
    gainAnyExperienceUpgrade?: boolean | null
  } | null
}

export const getMembershipCardsBySubSiteId = (query: { subsiteId: Id }): Answer<MemberCard[]> =>
  getList('/MEMBER-CENTER/front/membership_cards/mine', query)

export const getMemberCardLevelRightsList = (query: { subsiteId: Id }): Answer<MemberCardLevel[]> =>
  getList('/MEMBER-CENTER/front/membership_card_levels/rights', query)

export const getMembershipCardLevelRetentionInfo = async (): Promise<LevelRetention> =>
  (await get('/MEMBER-CENTER/front/membership_card_levels/mine/retention_info')).data

export const getMembershipCardLevelUpgradeInfo = async (): Promise<LevelUpgrade> =>
  (await get('/MEMBER-CENTER/front/membership_card_levels/mine/upgrade_info')).data

/** Where Alipay takes up the card; empty when the mall has none to take up. */
export const getMemberCardTemplatesAlipayActivateUrl = (): Answer<{ activateUrl: string }> =>
  get('/MEMBER-CENTER/front/membership_card_templates/alipay/activate_url')
