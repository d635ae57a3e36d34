import { showToast } from '@/platform/overlays/toast'
import { getNUBRAFrontProducts } from '@/services/goods/product'
import type { GroupBuyingInfo } from '@/services/promotions/groupBuying'
import { shareWeapp } from '@/session/wechatBridge'

async function share(page: Parameters<typeof shareWeapp>[0]) {
  if (await shareWeapp(page)) showToast({ title: '分享成功', icon: 'success' })
}

export async function inviteToGroup(
  { id, groupProductId, goodsId }: GroupBuyingInfo,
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
    params: { productId: groupProductId, goodsId, groupBuyingId: id },
    thumbImageUrl: picture ?? undefined,
  })
}
