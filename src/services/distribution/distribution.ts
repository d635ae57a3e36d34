import type { MembersIdentitiesApplyStatus, SettlementNavBarEnum } from '@/common/enums/distribution'
import { IdentityType } from '@/common/enums/member'

import { type Answer, get, getList, getRecord, type Id, post, put } from '../client'

/** Yuan. */
type Amount = number | string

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
  /** Empty for a member who has never applied. */
  auditStatus?: MembersIdentitiesApplyStatus | '' | null
  /** 0 until the contract is signed. */
  signStatus?: number | null
  message?: string | null
  /** For a refusal, its reason. */
  remark?: string | null
}

interface Applicant {
  identity: IdentityType.Distributor
  name: string
  mobile: string
}

/** What is asked where commission is paid out to WeChat. */
export interface SimpleApplication extends Applicant {
  nameEn: string
  email: string
}

/** What is asked where the card acquirer pays it out. */
export interface PayoutApplication extends Applicant {
  bankNo: string
  bankName: string
  idCardNo: string
  idCardStartTime: string
  idCardEndTime: string
  /** The ids of the uploaded pictures. */
  idCardFront?: Id
  idCardBack?: Id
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
  /** What may be withdrawn now. */
  balance?: Amount | null
  totalWithdrawalAmount?: Amount | null
  shareQuantity?: number | null
  hits?: number | null
  turnover?: number | null
}

export interface SettlementOverview {
  totalCumulativeAmount?: Amount | null
  waitingSettlementAmount?: Amount | null
}

/** An order that was placed through a distributor's share. */
export interface DistributionSettlementRecord {
  orderNo: string | null
  orderCreateTime?: string | null
  productPic?: string | null
  productName?: string | null
  memberAvatarUrl?: string | null
  memberMobile?: string | null
  paymentAmount?: Amount | null
  commissionAmount?: Amount | null
  commissionId: Id
  /** The commission may be withdrawn now. */
  withdrawalStatus?: boolean | null
}

export interface BalanceRecord {
  remark?: string | null
  createTime?: string | null
  /** Below 0 for what has left the account. */
  amount?: Amount | null
}

export interface BankCard {
  id: Id
  bankName?: string | null
  bankCardNo?: string | null
}

export const getMembersIdentitiesApply = (): Answer<DistributorApplication | null> =>
  get('/NUBRA-MEMBER/front/members/identities/apply_records', { identity: IdentityType.Distributor })

export const postMembersIdentitiesApply = (
  application: SimpleApplication | PayoutApplication,
): Answer<DistributorApplication | null> =>
  post('/NUBRA-MEMBER/front/members/identities/apply_records', application)

export const getQueryLastApplyRecord = (): Answer<{ applyName?: string; name?: string } | null> =>
  get('/NUBRA-MEMBER/front/members/identities/apply_records/query_last_apply_record')

/** Where the contract is signed. The back end wants the address to return to as it stands, not encoded. */
export const getContractUrl = (tenantDomain: string): Answer<{ signUrl?: string | null } | null> =>
  get(
    `/NUBRA-MEMBER/front/members/identities/apply_records/contract_url?returnUrl=${tenantDomain}/h5/h5-back-miniprogram.html`,
  )

/** The design of the page that recruits distributors, a JSON text. */
export const getDistributionType = (): Answer<{ config?: string | null } | null> =>
  get('/WEB-API/front/page/type/distributor', { relationSubsite: false })

export const postDistributionShareRecord = (record: DistributionShareRecord): Answer =>
  post('/NUBRA-DISTRIBUTION/front/distribution_share_record', record)

export const getDistributionCommissionAccount = (): Answer<CommissionAccount> =>
  getRecord('/NUBRA-MEMBER/front/distribution_commission_accounts/mine')

export const getDistributionSettlementData = (): Answer<SettlementOverview | null> =>
  get('/DATA-STATISTICS/front/member_distribution_records/overview_statistics')

/** All records of a state at once. */
export const postDistributionGoodsSettlementRecords = (query: {
  status: SettlementNavBarEnum
}): Answer<DistributionSettlementRecord[]> =>
  getList('/NUBRA-DISTRIBUTION/front/distribution_goods_settlement_records', query)

export const getCommissionWithdrawalRecords = (): Answer<BalanceRecord[]> =>
  getList('/NUBRA-DISTRIBUTION/front/commission_withdrawal_records')

/** Asks for the commission of one order, paid out to WeChat. */
export const postDistributionCommissionWithdrawal = (commission: {
  commissionAmount: string
  commissionId: Id
  orderNo: string
}): Answer =>
  post('/NUBRA-DISTRIBUTION/front/commission_withdrawal_records', commission, undefined, {
    ignoreNetworkError: true,
  })

/** Whether commission is paid out by the card acquirer. */
export const getIsSupportChinaums = (): Answer<boolean> =>
  get('/NUBRA-WITHDRAWAL/front/members/withdrawal/query_chinaums')

/** `content` is rich text. */
export const getWithdrawalRule = (): Answer<{ content?: string | null } | null> =>
  get('/NUBRA-WITHDRAWAL/front/withdrawal_rule')

export const withdrawal = (amount: number, bankCardNo: string): Answer =>
  post('/NUBRA-WITHDRAWAL/front/members/withdrawal', { amount, bankCardNo }, undefined, {
    ignoreNetworkError: true,
  })

export const getBankCard = (): Answer<BankCard[]> => getList('/NUBRA-MEMBER/front/bank_card')

/** Adds a card, or saves the one whose id it names. */
export const postBankCard = (card: Partial<BankCard>): Answer => post('/NUBRA-MEMBER/front/bank_card', card)

/** Removes the card. */
export const putBankCard = (id: Id): Answer =>
  put('/NUBRA-MEMBER/front/bank_card/{id}/delete', undefined, { id })
