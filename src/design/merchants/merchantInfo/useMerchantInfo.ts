import { useAction } from '@/components/hooks/useAction'
import { useAfterLoad } from '@/components/hooks/useAfterLoad'
import { useChannelEvent } from '@/components/hooks/useChannelEvent'
import { useLoad } from '@/components/hooks/useLoad'
import { loadSimpleInfo, shareSimpleInfo, usePageSubsiteId } from '@/design/shared/pageMerchant'
import { eventCenter } from '@/platform/events'
import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { showDialog } from '@/platform/overlays/dialog'
import { captureException } from '@/services/errorReporter'
import { getMerchantsIntroduce, type MerchantSimpleInfo } from '@/services/merchants/merchant'
import { orNothing } from '@/session/orNothing'
import { Events } from '@/store/events'
import { getImageUrlByGlobal } from '@/store/theme'

const CLOSED = 2
const closedNotice = {
  title: '当前专柜已闭店',
  content: '返回首页查看更多',
  showCancel: false,
  confirmText: '返回',
}

const withPictures = (merchant: MerchantSimpleInfo) => ({
  ...merchant,
  logoPicUrl: merchant.logoPicUrl || getImageUrlByGlobal('default-merchant-logo.png'),
  propagatePicUrl: merchant.propagatePicUrl || getImageUrlByGlobal('default-merchant-propagate.png'),
})

/** What the head shows. It stays while it is loaded again, and a closed counter has none. */
export function useMerchantInfo(merchantId: number) {
  const page = usePageInstance()
  const subsiteId = usePageSubsiteId() ?? 0
  const canLoad = !!merchantId && !!subsiteId

  async function read(info: Promise<MerchantSimpleInfo>) {
    const [merchant, about] = await Promise.all([
      info,
      orNothing(() => getMerchantsIntroduce(subsiteId, merchantId)),
    ])
    if (merchant.status === CLOSED) return { isClosed: true }
    return { info: withPictures(merchant), introduce: about?.data?.introduce ?? '' }
  }
  const ask = () => loadSimpleInfo(subsiteId, merchantId)
  const load = useLoad(canLoad && (() => read(shareSimpleInfo(page, ask))), [merchantId], captureException, {
    keep: true,
  })

  async function reload() {
    if (canLoad) await load.change(() => read(ask()))
  }
  useChannelEvent(eventCenter, Events.MemberLogin, reload)
  const leave = useAction(async () => {
    await showDialog(closedNotice)
    return navigateBackIncludeHome
  })
  useAfterLoad(load, ({ isClosed }) => isClosed && leave.run())

  const failure = load.failed ? { error: load.error, onRetry: reload } : undefined
  return { info: load.data?.info, introduce: load.data?.introduce ?? '', failure, reload }
}
