import type { RetentionStatus } from '@/common/enums/member'
import type { MemberCard } from '@/store/slices/memberCard'

import { type Answer, get, type Id } from '../client'

export interface MemberCardLevel {
  id: string
  /** Shown to every member, not only to those who hold the level. */
  isShowBenefit: boolean
  cardCoverUrl?: string
  /** Rich text. */
  description?: string
  rights?: { id: Id; iconUrl: string; name: string; context?: string }[]
}

/** What the member still has to do to keep the level. */
export interface LevelRetention {
  retentionStatus: RetentionStatus
  retentionDeadline?: string
  needExperienceValue?: number
  needConsumptionQuantityValue?: number
}

/** How far the member is from the next level. */
export interface LevelUpgrade {
  currentExperienceValue?: number | null
  currentConsumptionQuantity?: number
  currentSaleAmount?: number
  currentLevelIsMaxLevel: boolean
  nextLevelInfo?: {
    levelName?: string | null
    experienceValueThreshold: number
    upgradeNeedExperienceValue: number
    /** Any purchase brings the level. */
    gainAnyExperienceUpgrade?: boolean
  }
}

export const getMembershipCardsBySubSiteId = (query: { subsiteId: Id }): Answer<MemberCard[]> =>
  get('/MEMBER-CENTER/front/membership_cards/mine', query)

export const getMemberCardLevelRightsList = (query: { subsiteId: Id }): Answer<MemberCardLevel[]> =>
  get('/MEMBER-CENTER/front/membership_card_levels/rights', query)

export const getMembershipCardLevelRetentionInfo = async (): Promise<LevelRetention> =>
  (await get('/MEMBER-CENTER/front/membership_card_levels/mine/retention_info')).data

export const getMembershipCardLevelUpgradeInfo = async (): Promise<LevelUpgrade> =>
  (await get('/MEMBER-CENTER/front/membership_card_levels/mine/upgrade_info')).data

/** Where Alipay takes up the card; empty when the mall has none to take up. */
export const getMemberCardTemplatesAlipayActivateUrl = (): Answer<{ activateUrl: string }> =>
  get('/MEMBER-CENTER/front/membership_card_templates/alipay/activate_url')
