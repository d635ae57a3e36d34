import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'
import { getFrontMerchantPagesByMerchantId } from '@/services/mall/page'

/** Opens a merchant's page, with its own design if it has one. Run it as an action: the look-up can fail. */
export async function openMerchant(merchantId: Id, subsiteId: Id) {
  const merchant = { merchantId: Number(merchantId), subsiteId: Number(subsiteId) }
  const { data: bizId } = await getFrontMerchantPagesByMerchantId(merchant)
  appRouter.navigateTo({
    url: pageUrl('/subpackages/merchant/index', { ...merchant, bizId: bizId || undefined }),
  })
}
