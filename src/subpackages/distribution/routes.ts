import { SettlementNavBarEnum } from '@/common/enums/distribution'
import { pageUrl } from '@/platform/navigation/url'

const page = <Name extends string>(name: Name) => `/subpackages/distribution/pages/${name}/index` as const

export const routes = {
  home: '/subpackages/distribution/index',
  agreement: page('distribution-protocol'),
  simpleApplication: page('apply-distributor'),
  identityCard: page('upload-identity-card'),
  payoutApplication: page('upload-chinaums-info'),
  settlements: page('settlement-record'),
  withdrawToWechat: page('withdraw'),
  withdrawToCard: page('distribution-withdraw-affirm'),
  bankCards: page('distribution-bankcard'),
  bankCard: page('distribution-bankcard-info'),
  balance: page('distribution-balance'),
}

/** The commissions that can be withdrawn. */
export const settledRecords = pageUrl(routes.settlements, { currentNavId: SettlementNavBarEnum.Settled })
