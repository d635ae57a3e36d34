import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'
import { getFrontMerchantPagesByMerchantId } from '@/services/mall/page'

/** What an action does that opens a merchant's page, with its own design if it has one. */
export async function openMerchant(merchantId: Id, subsiteId: Id) {
  const merchant = { merchantId: Number(merchantId), subsiteId: Number(subsiteId) }
  const { data: bizId } = await getFrontMerchantPagesByMerchantId(merchant)
  const url = pageUrl('/subpackages/merchant/index', { ...merchant, bizId: bizId || undefined })
  return () => appRouter.navigateTo({ url })
}
