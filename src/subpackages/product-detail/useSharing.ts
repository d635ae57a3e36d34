import { DistributionMemberIdentity } from '@/common/enums/distribution'
import { ProductPricingType } from '@/common/enums/product'
import { useAction } from '@/components/hooks/useAction'
import { useIsDistributor } from '@/features/distribution/isDistributor'
import { listPictures } from '@/features/goods/productPictures'
import { recordDistributorShare, shareProduct } from '@/features/goods/shareProduct'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { useStore } from '@/store/store'

import type { Shown } from './useProduct'

/** The cards that the member sends from the page. None passes on the distributor who led the member here. */
export function useSharing({ product, goods }: Shown) {
  const query = usePageQuery()
  const memberId = useStore((state) => state.member.entity?.id)
  const distributionMemberId = useIsDistributor() ? String(memberId) : undefined
  const title = product.type === ProductPricingType.Combine ? `[组合] ${product.name}` : product.name
  const productId = goods.productId ?? product.id
  const params = { ...query, productId, goodsId: goods.id, distributionMemberId: '' }
  const [picture] = listPictures(product.pictures)

  const asDistributor = useAction(async () => {
    if (!distributionMemberId) return
    recordDistributorShare(productId, goods.id, distributionMemberId)
    const distributor = {
      distributionMemberId,
      distributionMemberIdentity: DistributionMemberIdentity.Distributor,
    }
    await shareProduct({ title, params: { ...params, ...distributor }, thumbImageUrl: picture })
  })

  const group = useAction((groupBuyingId: Id) =>
    shareProduct({
      title: `跟我一起拼！${title}`,
      params: { ...params, groupBuyingId, subsiteId: goods.subsiteId },
      thumbImageUrl: goods.picUrl || picture,
    }),
  )

  return { distributionMemberId, shareAsDistributor: asDistributor.run, shareGroup: group.run }
}
