import { WechatTemplateType } from '@/common/enums/message'
import { mallTime } from '@/common/pure/dates'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { showDialog } from '@/platform/overlays/dialog'
import { showLoadingWhile } from '@/platform/overlays/loading'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { postReserveRecord, type PresaleActivity } from '@/services/promotions/presale'
import { getServerCode, getServerMessage } from '@/services/request/errorMessages'
import { checkLoginByTenant } from '@/session/login/loginPage'
import { findWechatNotices } from '@/session/messages/findWechatNotices'
import { orderOnce } from '@/session/orderOnce'
import { requestErrorHandler } from '@/session/requestErrorHandler'

const REAL_NAME_MISSING = 60018

/** The editor comes back with `isreserveRecord` once the profile is saved. */
async function askForRealName(error: unknown) {
  const { confirm } = await showDialog({
    content: getServerMessage(error) || '预约失败,请先完成实名认证!',
    cancelText: '取消',
    cancelColor: '#999999',
    confirmText: '立即认证',
  })
  const editor = '/subpackages/my-profile/pages/my-profile-editor/index'
  return confirm && (() => appRouter.navigateTo({ url: pageUrl(editor, { goBack: 'productDetail' }) }))
}

/** A member who has reserved can be told through WeChat when the sale begins. */
async function subscribeMessage() {
  const ask = await findWechatNotices(WechatTemplateType.PresaleWechatNotice)
  await ask?.()
}

/**
 * Reserves goods in the first round of their presale, for the work of a `useAction`. It gives whether that has worked,
 * or what asks for the real name that is still missing.
 */
export async function reservePresale(goodsId: Id, { id, mode, rounds }: PresaleActivity) {
  const round = rounds?.[0]
  if (!round || !mode || !checkLoginByTenant()) return false
  const reservation = {
    activityId: id,
    goodsId,
    presaleModeEnum: mode,
    roundId: round.id,
    reserveDateTime: mallTime(),
  }
  try {
    await showLoadingWhile({ title: '提交中', mask: true }, () =>
      orderOnce(() => postReserveRecord(reservation), '/subpackages/presale/pages/reserve/index'),
    )
    subscribeMessage().catch(captureException)
    return true
  } catch (error) {
    const code = getServerCode(error)
    if (code === REAL_NAME_MISSING) return () => askForRealName(error)
    if (code !== 0) requestErrorHandler(error, '接口错误')
    return false
  }
}
