import { GroupBuyingStatus } from '@/common/enums/product'
import { isGroupJoinable } from '@/features/goods/goodsPromotion'
import { useStore } from '@/store/store'

import { type Shown, useProductRoute } from '../useProduct'

/** How the member stands to the group whose link has led here. It is a group of the link's goods only. */
export function useLinkedGroup({ product: { groupBuyingInfo }, goods }: Shown) {
  const route = useProductRoute()
  const memberId = useStore((state) => state.member.entity?.id)
  const id = route.goodsId === String(goods.id) ? route.groupBuyingId : undefined
  const group = groupBuyingInfo?.groupBuying
  const status = id ? groupBuyingInfo?.status : undefined
  return {
    id,
    isJoining: !!id && isGroupJoinable(groupBuyingInfo, memberId),
    hasJoined: !!group?.joinFlag,
    isOpen: status === GroupBuyingStatus.InProgress,
    isFull: status === GroupBuyingStatus.Success,
    missing: group?.waitGroupBuyingNum ?? 0,
  }
}
