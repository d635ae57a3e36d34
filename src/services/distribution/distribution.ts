import type { MembersIdentitiesApplyStatus, SettlementNavBarEnum } from '@/common/enums/distribution'
import { IdentityType } from '@/common/enums/member'

import { type Answer, get, type Id, post, put } from '../client'

export enum DistributionPageTypeEnum {
  GoodList = 'GOODS_LIST',
  GoodsDetail = 'GOODS_DETAIL',
}

export enum DistributionShareEnum {
  Share = 'SHARE',
  Hit = 'HIT',
}

/** A member's application to become a distributor. */
export interface DistributorApplication {
  auditStatus: MembersIdentitiesApplyStatus
  /** 0 until the contract is signed. */
  signStatus: number
  message?: string
  remark?: string
}

export interface DistributionShareRecord {
  shareMemberId: Id
  type: DistributionShareEnum
  pageType: DistributionPageTypeEnum
  productId?: Id
  goodsId?: Id
  subsiteId?: Id
}

export interface CommissionAccount {
  balance: number
  totalWithdrawalAmount: number
  shareQuantity: number
  hits: number
  turnover: number
}

export interface BankCard {
  id: Id
  bankName: string
  bankCardNo: string
}

export const getMembersIdentitiesApply = (): Answer<DistributorApplication | null> =>
  get('/NUBRA-MEMBER/front/members/identities/apply_records', { identity: IdentityType.Distributor })

export const postMembersIdentitiesApply = (application: object): Answer<DistributorApplication> =>
  post('/NUBRA-MEMBER/front/members/identities/apply_records', application)

export const getQueryLastApplyRecord = (): Answer<{ applyName?: string; name?: string } | null> =>
  get('/NUBRA-MEMBER/front/members/identities/apply_records/query_last_apply_record')

/** Where the contract is signed. The back end wants the address to return to as it stands, not encoded. */
export const getContractUrl = (tenantDomain: string): Answer<{ signUrl: string }> =>
  get(
    `/NUBRA-MEMBER/front/members/identities/apply_records/contract_url?returnUrl=${tenantDomain}/h5/h5-back-miniprogram.html`,
  )

/** The design of the page that recruits distributors, a JSON text. */
export const getDistributionType = (): Answer<{ config?: string }> =>
  get('/WEB-API/front/page/type/distributor', { relationSubsite: false })

export const postDistributionShareRecord = (record: DistributionShareRecord): Answer =>
  post('/NUBRA-DISTRIBUTION/front/distribution_share_record', record)

export const getDistributionCommissionAccount = (): Answer<CommissionAccount> =>
  get('/NUBRA-MEMBER/front/distribution_commission_accounts/mine')

export const getDistributionSettlementData = (): Answer<{
  totalCumulativeAmount: number
  waitingSettlementAmount: number
}> => get('/DATA-STATISTICS/front/member_distribution_records/overview_statistics')

/** All records of a state at once. */
export const postDistributionGoodsSettlementRecords = (query: {
  status: SettlementNavBarEnum
}): Answer<unknown[]> => get('/NUBRA-DISTRIBUTION/front/distribution_goods_settlement_records', query)

export const getCommissionWithdrawalRecords = (): Answer =>
  get('/NUBRA-DISTRIBUTION/front/commission_withdrawal_records')

/** Asks for the commission of one order, paid out to WeChat. */
export const postDistributionCommissionWithdrawal = (commission: {
  commissionAmount: number
  commissionId: Id
  orderNo: string
}): Answer => post('/NUBRA-DISTRIBUTION/front/commission_withdrawal_records', commission)

/** Whether commission is paid out by the card acquirer. */
export const getIsSupportChinaums = (): Answer<boolean> =>
  get('/NUBRA-WITHDRAWAL/front/members/withdrawal/query_chinaums')

export const getWithdrawalRule = (): Answer => get('/NUBRA-WITHDRAWAL/front/withdrawal_rule')

export const withdrawal = (amount: number, bankCardNo: string): Answer =>
  post('/NUBRA-WITHDRAWAL/front/members/withdrawal', { amount, bankCardNo })

export const getBankCard = (): Answer<BankCard[]> => get('/NUBRA-MEMBER/front/bank_card')

export const postBankCard = (card: Omit<BankCard, 'id'>): Answer =>
  post('/NUBRA-MEMBER/front/bank_card', card)

/** Removes the card. */
export const putBankCard = (id: Id): Answer =>
  put('/NUBRA-MEMBER/front/bank_card/{id}/delete', undefined, { id })
