import { useEffect, useRef } from 'react'

import { useChannelEvent } from '@/components/hooks/useChannelEvent'
import { useLoad } from '@/components/hooks/useLoad'
import { loadSimpleInfo, shareSimpleInfo } from '@/design/shared/pageMerchant'
import { eventCenter } from '@/platform/events'
import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { useIsPageShown, usePageInstance } from '@/platform/navigation/PageHost'
import { showDialog } from '@/platform/overlays/dialog'
import { captureException } from '@/services/errorReporter'
import { getMerchantsIntroduce, type MerchantSimpleInfo } from '@/services/merchants/merchant'
import { Events } from '@/store/events'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

const CLOSED = 2

const withPictures = (merchant: MerchantSimpleInfo) => ({
  ...merchant,
  logoPicUrl: merchant.logoPicUrl || getImageUrlByGlobal('default-merchant-logo.png'),
  propagatePicUrl: merchant.propagatePicUrl || getImageUrlByGlobal('default-merchant-propagate.png'),
})

/** What the head shows. It stays while it is loaded again, and a closed counter has none. */
export function useMerchantInfo(merchantId: number) {
  const page = usePageInstance()
  const subsiteId = useStore((state) => state.subsite.entity?.id) ?? 0
  const canLoad = !!merchantId && !!subsiteId

  async function load(info: Promise<MerchantSimpleInfo>) {
    const [merchant, { data: about }] = await Promise.all([
      info,
      getMerchantsIntroduce(subsiteId, merchantId),
    ])
    if (merchant.status === CLOSED) return { isClosed: true }
    return { info: withPictures(merchant), introduce: about?.introduce ?? '' }
  }
  const ask = () => loadSimpleInfo(subsiteId, merchantId)
  const { data, change } = useLoad(
    canLoad && (() => load(shareSimpleInfo(page, ask))),
    [merchantId],
    captureException,
    { keep: true },
  )

  async function reload() {
    if (canLoad) await change(() => load(ask()))
  }
  useChannelEvent(eventCenter, Events.MemberLogin, reload)
  useClosedNotice(!!data?.isClosed)

  return { info: data?.info, introduce: data?.introduce ?? '', reload }
}

/** Its button leaves the page on top, so it waits until that is the merchant's. */
function useClosedNotice(isClosed: boolean) {
  const isShown = useIsPageShown()
  const isTold = useRef(false)
  useEffect(() => {
    if (!isClosed || !isShown || isTold.current) return
    isTold.current = true
    void showDialog({
      title: '当前专柜已闭店',
      content: '返回首页查看更多',
      showCancel: false,
      confirmText: '返回',
    }).then(({ confirm }) => confirm && navigateBackIncludeHome())
  }, [isClosed, isShown])
}
