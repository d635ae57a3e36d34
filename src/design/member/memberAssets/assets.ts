import { CouponRuleMode, CouponRuleSource } from '@/common/enums/coupon'
import { WechatTemplateType } from '@/common/enums/message'
import { BalanceCouponDisplayMode } from '@/common/enums/setting'
import { toFixed2 } from '@/common/pure/prices'
import { type LinkParams, OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'
import { appRouter } from '@/platform/navigation/appRouter'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { wechat } from '@/platform/partners/wechat'
import { getMineBalanceCouponCount } from '@/services/coupons/balanceCoupon'
import { getMineCouponCount } from '@/services/coupons/memberCoupon'
import { getSubsiteMemberCouponSetting } from '@/services/coupons/memberCouponSetting'
import { getMineThirdCouponCount } from '@/services/coupons/thirdCoupon'
import { captureException } from '@/services/errorReporter'
import { getAmountAccounts } from '@/services/member/memberAsset'
import { getMineStoredValueCardAccount } from '@/services/payment/storedValueCard'
import { getMineGoldAccounts } from '@/services/points/gold'
import { getMinePointAccount } from '@/services/points/points'
import { initCommonSetting } from '@/session/mall/commonSetting'
import { findWechatNotices } from '@/session/messages/findWechatNotices'
import { memoizeForCurrent, rememberCurrent } from '@/session/rememberCurrent'
import { Sensors } from '@/session/tracking/analytics'
import { getState } from '@/store/store'

import { loadLevelUpgrade } from '../memberInfo/useLevel'

export enum MemberAssetsEntityId {
  Point,
  Coupon,
  Balance,
  BalanceVoucher,
  ValueCardCalance,
  OfflineCoupon,
  CardExperience,
  Species,
}

export interface Asset {
  /** How much the member has of it; `null` where the mall doesn't tell. */
  load: () => Promise<number | null | undefined>
  /** Opens its page, which may take the asset's name for its title. An action: what opens late is what it gives. */
  open: (name: string, value?: number | null) => unknown
  /** It is counted, not measured: there are no parts of it. */
  isCounted?: boolean
  /** From a hundred thousand on, only the tens of thousands are told. */
  isRounded?: boolean
}

// More than one component of a page may ask for the same at once: then they share the request.

const openPage = (url: string) => () => appRouter.navigateTo({ url })
const openLink = (params: LinkParams) => navigateToNamed(OperatorType.Navigate, params)

const loadPoints = memoizeForCurrent(async () => {
  const points = toFixed2((await getMinePointAccount()).data?.pointAccountBalance ?? 0)
  Sensors.profileSet({ memberPoints: points })
  return points
})

/** Coupons of the mall whose codes came from the shops. */
const loadPreparedCoupons = memoizeForCurrent(async () => {
  const query = { coupon_source: 'OFFLINE', coupon_code_mode: 'PREPARE_COUPON_CODE' }
  return (await getMineCouponCount(query, true)).data?.count ?? 0
})

/** Only the kinds that the mall offers count. Without one of them, the total would be wrong: then it is not known. */
const loadCoupons = memoizeForCurrent(async () => {
  const isCurrent = rememberCurrent('member')
  const { couponSources, couponModes } = await getSubsiteMemberCouponSetting()
  if (!isCurrent()) return undefined
  const isOnline = couponSources.includes(CouponRuleSource.Online)
  const counts = await Promise.all([
    isOnline &&
      couponModes.includes(CouponRuleMode.GenerateCouponCode) &&
      getMineCouponCount({ coupon_source: 'ONLINE' }, true).then(({ data }) => data?.count),
    isOnline && couponModes.includes(CouponRuleMode.PrepareCouponCode) && loadPreparedCoupons(),
    couponSources.includes(CouponRuleSource.Offline) &&
      getMineThirdCouponCount(true).then(({ data }) => data?.memberThirdCouponCount),
  ])
  return counts.reduce<number>((total, count) => total + (count || 0), 0)
})

async function findCouponNotices() {
  // Without WeChat, nobody waits for the setting either.
  if (!(await wechat.supportsOpenPlatform())) return undefined
  const { couponSources } = await getSubsiteMemberCouponSetting()
  const isOnline = couponSources.includes(CouponRuleSource.Online)
  return isOnline ? findWechatNotices(WechatTemplateType.CouponNotice) : undefined
}

async function openCoupons() {
  const isCurrent = rememberCurrent('member')
  const ask = await showLoadingWhile({ title: '加载中' }, findCouponNotices).catch(captureException)
  return async () => {
    await ask?.().catch(captureException)
    return () => isCurrent() && appRouter.navigateTo({ url: '/subpackages/coupons-center/index' })
  }
}

const loadBalanceCoupons = memoizeForCurrent(async () => {
  const isCurrent = rememberCurrent('member')
  await initCommonSetting()
  const mode = getState().systemConfig.commonSetting?.balanceCouponShowMode
  if (!mode || !isCurrent()) return null
  const { data } = await getMineBalanceCouponCount(mode, true)
  return (
    (mode === BalanceCouponDisplayMode.Amount
      ? data?.memberBalanceCouponAmount
      : data?.memberBalanceCouponCount) ?? 0
  )
})

async function loadGold() {
  const balance = (await getMineGoldAccounts(true)).data?.balance ?? 0
  Sensors.profileSet({ memberZuvcoin: balance })
  return balance
}

/** Everything that a member can own in a mall. */
export const assets: Record<MemberAssetsEntityId, Asset> = {
  [MemberAssetsEntityId.Point]: {
    load: loadPoints,
    open: () => openLink({ target: 'service.myPoint' }),
  },
  [MemberAssetsEntityId.Coupon]: {
    load: loadCoupons,
    open: openCoupons,
    isCounted: true,
  },
  [MemberAssetsEntityId.Balance]: {
    load: async () => (await getAmountAccounts()).data?.availableBalance ?? 0,
    open: openPage('/subpackages/annual-welfare/pages/balance/index'),
  },
  [MemberAssetsEntityId.BalanceVoucher]: {
    load: loadBalanceCoupons,
    open: (title) => openLink({ target: 'service.balanceCoupon', title }),
  },
  [MemberAssetsEntityId.ValueCardCalance]: {
    load: async () => (await getMineStoredValueCardAccount(true)).data?.storedValueCardAccount ?? 0,
    open: openPage('/subpackages/my-value-card/pages/detail/index'),
    isRounded: true,
  },
  [MemberAssetsEntityId.OfflineCoupon]: {
    load: loadPreparedCoupons,
    open: () => openLink({ target: 'service.thirdCoupon' }),
    isCounted: true,
  },
  [MemberAssetsEntityId.CardExperience]: {
    load: async () => (await loadLevelUpgrade()).currentExperienceValue ?? 0,
    open: openPage('/subpackages/my-card-experience/index'),
  },
  [MemberAssetsEntityId.Species]: {
    load: loadGold,
    open: (name, balance) => openLink({ target: 'service.myGolds', title: name || '金币', balance }),
    isRounded: true,
  },
}
