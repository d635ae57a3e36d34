import { FrontPointRulesDescType } from '@/common/enums/creditShop'
import type { AccountTransLogType } from '@/common/enums/member'

import { type Answer, get, getList, type Id, type PagedResult } from '../client'

/** The member's points in one mall. */
export interface PointAccount {
  subsiteId: number
  subsiteName?: string | null
  balance: number | null
  /** Due to be cleared. */
  expire: number | null
}

export interface AccountTransaction {
  transActionRemark?: string | null
  transTime?: string | null
  transAmount?: number | null
  transType?: AccountTransLogType | null
}

export interface AccountTransactionQuery {
  page: number
  perPage: number
  type?: string
  startTime?: string
  endTime?: string
  searchType?: string
}

export interface PointRulesDescription {
  /** Rich text. */
  desc?: string | null
  /** Stands before the points that are due to be cleared. */
  copyWriting?: string | null
  picUrl?: string | null
}

export const getPointAccounts = (): Answer<PointAccount[]> =>
  getList('/NUBRA-MEMBER/front/point_accounts/mine')

/** `null` for who has never had points, here and of parking points. */
export const getMinePointAccount = (): Answer<{ pointAccountBalance: number | null } | null> =>
  get('/NUBRA-MEMBER/front/point_accounts/mine/point_account')

/** The points that are about to expire. */
export const getMineCleanPoint = (): Answer<{ cleanPoints: number }> =>
  get('/NUBRA-MEMBER/front/point_accounts/mine/clean_points')

export const getParkingPointAccounts = (): Answer<PointAccount[]> =>
  getList('/NUBRA-MEMBER/front/parking_point_accounts/mine')

export const getParkingTotalPoints = (): Answer<{ pointAccountBalance: number | null } | null> =>
  get('/NUBRA-MEMBER/front/parking_point_accounts/mine/point_account')

export const getParkingCleanPoints = (): Answer<{ cleanPoints: number }> =>
  get('/NUBRA-MEMBER/front/parking_point_accounts/mine/clean_points')

/** The points that can pay for parking. */
export const getCarparkAvailablePointAccounts = (subsiteId: Id): Answer<{ availableBalance: number }> =>
  get('/CARPARK/front/carpark_available_point_account', { subsiteId })

export const getFrontMemberAccountTransLogs = (
  query: AccountTransactionQuery,
): Answer<PagedResult<AccountTransaction>> => get('/NUBRA-MEMBER/front/member_account_trans_logs', query)

export const getFrontPointRulesDesc = (subsiteIds: Id[]): Answer<PointRulesDescription[]> =>
  getList('/MEMBER-CAPITAL-RULE/front/point_rules_desc', { subsiteIds })

export const getFrontPointRulesDescSubsite = (
  subsiteId: Id,
  type = FrontPointRulesDescType.ConsumePoint,
): Answer<PointRulesDescription> =>
  get('/MEMBER-CAPITAL-RULE/front/point_rules_desc/subsite/{subsiteId}', { subsiteId, type })

/** The article that explains points. */
export const getStructuresArticle = (): Answer => get('/api/structures/20005001/article')
