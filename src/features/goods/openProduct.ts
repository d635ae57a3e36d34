import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'

export function openProduct(productId?: Id | null, goodsId?: Id | null) {
  if (!productId || !goodsId) return
  appRouter.navigateTo({ url: pageUrl('/subpackages/product-detail/index', { productId, goodsId }) })
}
