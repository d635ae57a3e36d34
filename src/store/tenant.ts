import { ApplicationType } from '@/common/enums/payment'
import { SearchType } from '@/common/enums/search'

import { tenantRecord } from './settings'
import { getState } from './store'
import { getImageUrlByGlobal } from './theme'

/** The mall groups that differ from the others in something that is not a setting. */
export enum TenantIdEnum {
  Qel = 'qel',
  Qelvu = 'qelvu',
  Murvan = 'murvan',
  MurvanTest = 'murvan-test',
  Qv = 'qv',
  Qelrontaz = 'qelrontaz',
}

const tebrin = 'tqrm'
const vexa = 'vexa'

export const getExtConfig = async () => ({ extConfig: tenantRecord, errMsg: '' })

export const getTenantKey = () => tenantRecord.tenantId

const byTenant = <Value>(usual: Value, others: Partial<Record<string, Value>>) =>
  others[getTenantKey()] ?? usual

/** The two groups that sell across the border have the same pages of their own. */
const crossBorder = <Value>(value: Value) => ({ [TenantIdEnum.Qel]: value, [TenantIdEnum.Qelvu]: value })

export const getLoginPathByTenant = () =>
  byTenant(
    '/subpackages/login/pages/login-choice/index',
    crossBorder('/subpackages/cross-border/pages/login/pages/login-choice/index'),
  )
export const getMyProfileByTenant = () =>
  byTenant('/subpackages/my-profile/index', crossBorder('/subpackages/cross-border/pages/my-profile/index'))
export const getCheckoutPathByTenant = () => '/subpackages/my-checkout/index' as const
export const getPayResultPathByTenant = () => '/subpackages/pay-result/index' as const
export const getHomePathByTenant = () => '/pages/home/index'
export const getSearchUrlByTenant = () => '/subpackages/search-dimension/index'
export const getCarparkingFeePagePath = () => '/subpackages/parking-fee/index'

const orderCounts = ['unPayOrderCount', 'unSendOrderCount', 'unReceiveOrderCount', 'unRemarkOrderCount']
export const getOrderManageTabByTenant = () =>
  byTenant([...orderCounts, 'afterSaleCount'], crossBorder(orderCounts))

export const getSupportPictureByTenant = () =>
  getImageUrlByGlobal(
    byTenant('support/support-vorlin.png', {
      ...crossBorder('support/support-qel.png'),
      [TenantIdEnum.Murvan]: 'support/support-murvan.png',
      [TenantIdEnum.MurvanTest]: 'support/support-murvan.png',
      [TenantIdEnum.Qv]: 'support/support-qv.png',
      [TenantIdEnum.Qelrontaz]: 'support/support-qelrontaz.png',
    }),
  )

/** Search finds topics, notes and members beside brands and goods. */
export const isNewSearchTenant = () => isRegisteredModule('content')

export const getSearchTypeByTenant = () => {
  const brands = { key: SearchType.Merchant, value: '品牌' }
  const goods = { key: SearchType.Goods, value: '商品' }
  const community = [
    { key: SearchType.Topics, value: '话题' },
    { key: SearchType.Notes, value: '笔记' },
    { key: SearchType.Member, value: '用户' },
  ]
  return isNewSearchTenant() ? [brands, ...community, goods] : [brands, goods]
}

/** What the payment services know this app as. */
export const getTenantDefaultApplicationType = () => ApplicationType.Shop

/** What counts towards the next card level. */
export const getMemberCenterPointsNames = () => '成长值'

export const isForcedCreateMemberCardTenant = () => false
export const isRebuyableByTenant = () => true
export const isCheckTrialProduct = () => true
export const isShowEstimatePrice = () => true

export const isTebrin = () => getTenantKey() === tebrin
export const isTebrinOrVexa = () => isTebrin() || getTenantKey() === vexa

export const isRegisteredModule = (name: string) =>
  getState().tenant.entity?.registeredModules.includes(name) ?? false
export const isSupportRegisterBindPlates = () => getState().tenant.entity?.supportRegisterBindPlates ?? false

/** The account that a bank transfer goes to, for the query of the page that tells it. */
export const getPayModeRecipient = (recipientAccountType?: string, recipientAccount?: string) => ({
  recipientAccountType,
  recipientAccount,
})
