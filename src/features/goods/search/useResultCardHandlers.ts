import { DistributionMemberIdentity } from '@/common/enums/distribution'
import { useAction } from '@/components/hooks/useAction'
import type { PagedRows } from '@/components/hooks/usePagedList'
import { showToast } from '@/platform/overlays/toast'
import { DistributionPageTypeEnum, DistributionShareEnum } from '@/services/distribution/distribution'
import type { ProductCard } from '@/services/goods/productCard'
import { onBuy } from '@/session/checkout/buy'
import { getCartCount } from '@/session/checkout/cart'
import { shareWeapp } from '@/session/wechatBridge'
import { dispatch, getState } from '@/store/store'

import { distributionTrack } from '../../distribution/distributionTrack'
import { useIsDistributor } from '../../distribution/isDistributor'
import { openProduct } from '../openProduct'
import { renewGoods } from '../renewGoods'
import type { ResultCardHandlers } from './SearchResultProductItem'

async function shareGoods(
  { id: goodsId, productId }: ProductCard['goodsMvo'],
  title: string,
  picture?: string | null,
) {
  const memberId = getState().member.entity?.id
  const isShared = await shareWeapp({
    path: '/subpackages/product-detail/index',
    title,
    thumbImageUrl: picture ?? undefined,
    params: {
      productId,
      goodsId,
      distributionMemberId: memberId,
      distributionMemberIdentity: DistributionMemberIdentity.Distributor,
    },
  })
  distributionTrack({
    goodsId: String(goodsId),
    productId: String(productId),
    type: DistributionShareEnum.Share,
    pageType: DistributionPageTypeEnum.GoodsDetail,
    shareMemberId: String(memberId ?? ''),
  })
  if (isShared) showToast({ title: '分享成功' })
}

/**
 * What the taps on result cards do. `onAdded` hears of goods that went into the cart, once the store has its new count.
 *
 *     const handlers = useResultCardHandlers(list)
 *     <SearchResultProductItem goods={goods} {...handlers} />
 */
export function useResultCardHandlers(
  list: PagedRows<ProductCard>,
  onAdded?: (goods: ProductCard) => void,
): ResultCardHandlers {
  const share = useAction(shareGoods)
  const add = useAction(
    async (goods: ProductCard) => {
      const bought = await onBuy(undefined, goods.goodsMvo.id, goods.productType)
      // A coupon goes to its own checkout.
      if (bought !== true) return bought
      await dispatch(getCartCount())
      onAdded?.(goods)
    },
    undefined,
    { rowOf: ({ goodsMvo }) => goodsMvo.id, sparesPage: ({ goodsMvo }) => renewGoods(list, goodsMvo.id) },
  )
  return {
    showDistributionButton: useIsDistributor(),
    onNavigateToProductDetail: openProduct,
    onToCart: add.run,
    onShare: share.run,
  }
}
