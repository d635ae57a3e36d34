import { begunByMember } from '@/page-shell/BeginAt'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { showDialog } from '@/platform/overlays/dialog'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { getSubsiteMemberCouponSetting } from '@/services/coupons/memberCouponSetting'
import { mineAssets } from '@/services/member/memberAsset'
import { checkOrderService } from '@/services/orders/order'
import { needProfile } from '@/session/member/profile'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { getState } from '@/store/store'

import { describeAssets } from './describeAssets'

async function lookAtAccount() {
  if ((await checkOrderService()).data !== true) return { isSettled: false }
  const asked = [mineAssets(), getSubsiteMemberCouponSetting(), needProfile()] as const
  const [assets, offered] = await Promise.all(asked)
  return { isSettled: true, assets: describeAssets(assets.data, offered) }
}

/** Leads to the check by SMS, which closes the account, once nothing is open and the member gives up what is left. */
export async function startClosing() {
  const { isSettled, assets } = await showLoadingWhile({ mask: true }, lookAtAccount)
  return async () => {
    if (!isSettled)
      return showToast({ title: '您账户下有未完成的订单或售后单，无法为您注销账户', mask: true })
    if (assets && !(await showDialog({ content: `您当前还有${assets}，您确认放弃吗？` })).confirm) return
    const mobile = getState().profile.entity?.mobile
    if (!mobile) return
    appRouter.navigateTo({
      url: pageUrl('/subpackages/my-profile/pages/sms-verification/index', { mobile, type: 'logout' }),
      record: begunByMember(),
    })
  }
}

export const tellClosingFailure = (error: unknown) =>
  requestErrorHandler(error, '未知错误', (title) => showToast({ title, mask: true }))
