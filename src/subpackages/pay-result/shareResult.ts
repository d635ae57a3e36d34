import { showToast } from '@/platform/overlays/toast'
import type { Id } from '@/services/client'
import { getNUBRAFrontProducts } from '@/services/goods/product'
import type { GroupBuyingInfo } from '@/services/promotions/groupBuying'
import { shareWeapp } from '@/session/wechatBridge'

async function share(page: Parameters<typeof shareWeapp>[0]) {
  if (await shareWeapp(page)) showToast({ title: '分享成功', icon: 'success' })
}

/** The friend's phone may show another mall, which knows nothing of the group. */
export async function inviteToGroup(
  { id, groupProductId, goodsId }: GroupBuyingInfo,
  subsiteId?: Id,
  picture?: string | null,
) {
  const { data: product } = await getNUBRAFrontProducts({
    id: String(groupProductId),
    goodsId: String(goodsId),
    distributionActivityType: 'DISTRIBUTOR',
  })
  await share({
    title: `跟我一起拼！${product?.name ?? ''}`,
    path: '/subpackages/product-detail/index',
    params: { productId: groupProductId, goodsId, groupBuyingId: id, subsiteId },
    thumbImageUrl: picture ?? undefined,
  })
}
