import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { showLoadingWhile } from '@/platform/overlays/loading'
import type { Id } from '@/services/client'
import { getFrontMerchantPagesByMerchantId } from '@/services/mall/page'

/** What an action does that opens a merchant's page, with its own design if it has one. */
export async function openMerchant(merchantId: Id, subsiteId: Id) {
  const merchant = { merchantId: Number(merchantId), subsiteId: Number(subsiteId) }
  const { data: bizId } = await showLoadingWhile({ title: '加载中' }, () =>
    getFrontMerchantPagesByMerchantId(merchant),
  )
  const url = pageUrl('/subpackages/merchant/index', { ...merchant, bizId: bizId || undefined })
  return () => appRouter.navigateTo({ url })
}
