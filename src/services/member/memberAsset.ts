import type { AccountTypeEnum } from '@/common/enums/member'

import { type Answer, get, getList, type Id, post } from '../client'
import { getShopFollowList } from '../goods/favorite'

/** All that the member owns in the mall. */
export interface MemberAssets {
  /** The commission that can be withdrawn. */
  withdrawalAccount?: number | string | null
  pointAmount: number | null
  gold?: { balance: number | null } | null
  memberCouponCount?: number | null
  memberThirdCouponCodeCount?: number | null
  memberThirdCouponCount?: number | null
  memberBalanceCouponAmount?: number | null
  /** What the mall calls balance coupons. */
  memberBalanceCouponAlias?: string | null
  storedValueCardAccount?: number | null
}

export interface GroupPointExchange {
  exchangePoint: number
  pointType: 'GROUP_POINT'
  subsiteId: Id
}

export const mineAssets = (): Answer<MemberAssets> => get('/NUBRA-MEMBER/front/members/mine/assets')

export const getMembersMineAssets: () => Answer<Pick<MemberAssets, 'pointAmount'>> = mineAssets

/** The points that can be spent in a mall. */
export const getPointAmount = (subsiteId: Id): Answer<number | null> =>
  get('/NUBRA-MEMBER/front/point_accounts/mine/point_amount', { subsiteId })

export const getAmountAccounts = (): Answer<{ availableBalance: number }> =>
  get('/NUBRA-MEMBER/front/amount_accounts/mine')

/** Refused with code 400002104 or 400002101 when the partner group does not know the member. */
export const groupPointAccounts = (): Answer<{ balance: number }> =>
  get('/NUBRA-MEMBER/front/group_point_accounts/mine')

export const pointExchangeGroupPoints = (exchange: GroupPointExchange): Answer =>
  post('/NUBRA-MEMBER/front/group_point_accounts/exchange_points', exchange, undefined, {
    ignoreNetworkError: true,
  })

/** What the mall calls each kind of account. */
export const getFrontMemberAccountRules = (): Answer<{ accountType: AccountTypeEnum; name: string }[]> =>
  getList('/MEMBER-CAPITAL-RULE/front/member_account_rules')

/** How the member gains experience in a mall. */
export const getSubsiteExperienceRule = (subsiteId: Id, ignoreServiceError = false): Answer =>
  get(
    '/MEMBER-CAPITAL-RULE/front/experience_rules/subsite/{subsiteId}',
    { subsiteId },
    { ignoreServiceError },
  )

/** How many merchants the member follows. */
export const getFavoritesCount = (): Answer<number> => get('/WEB-API/front/member/favorite_merchants/count')

/** How many goods the member has kept. */
export const getFavoritesMine = (): Answer<{ totalNum: number | null }> => getShopFollowList(1, 1)
