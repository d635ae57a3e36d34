import { showToast } from '@/platform/overlays/toast'
import type { Id } from '@/services/client'
import { DistributionPageTypeEnum, DistributionShareEnum } from '@/services/distribution/distribution'
import { shareWeapp } from '@/session/wechatBridge'

import { distributionTrack } from '../distribution/distributionTrack'

const PRODUCT_PAGE = '/subpackages/product-detail/index'

/** Sends a friend a card that opens the page of a product. */
export async function shareProduct(card: { title: string; params: object; thumbImageUrl?: string }) {
  if (await shareWeapp({ ...card, path: PRODUCT_PAGE })) showToast({ title: '分享成功' })
}

/** Nothing is recorded without a distributor. */
export const recordDistributorShare = (productId: Id, goodsId: Id, shareMemberId?: string) =>
  distributionTrack({
    productId: String(productId),
    goodsId,
    shareMemberId,
    type: DistributionShareEnum.Share,
    pageType: DistributionPageTypeEnum.GoodsDetail,
  })
