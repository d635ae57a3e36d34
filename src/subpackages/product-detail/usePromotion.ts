import { useMemo } from 'react'

import { useAskWhenDue } from '@/components/hooks/useAskWhenDue'
import { useLoad } from '@/components/hooks/useLoad'
import { classifyPromotion, isPresaleGoods, mayBeBargain } from '@/features/goods/classifyPromotion'
import { getPromotionRows } from '@/features/goods/promotionRows'
import { getPresaleTurn } from '@/features/goods/saleTurns'
import { getBargainActivitiesByGoodsId } from '@/services/promotions/bargain'
import { getPresaleActivities } from '@/services/promotions/presale'

import type { Shown } from './useProduct'

export type Promotion = ReturnType<typeof usePromotion>

/** What the shown goods are sold under. When an activity begins or ends, the product is loaded anew. */
export function usePromotion(
  { product: { groupBuyingInfo }, goods, saleTurns }: Shown,
  reloadProduct: () => unknown,
) {
  const goodsId = goods.id
  async function loadPresale() {
    const activity = (await getPresaleActivities({ page: 1, goodsId })).data?.result?.[0]
    return { activity, turn: getPresaleTurn(activity) }
  }
  const presale = useLoad(isPresaleGoods(goods) && loadPresale, [goodsId], '接口错误')
  const bargain = useLoad(
    mayBeBargain(goods, groupBuyingInfo) &&
      (async () => (await getBargainActivitiesByGoodsId({ goodsId })).data),
    [goodsId],
  )

  useAskWhenDue([...saleTurns, presale.data?.turn], () => Promise.all([reloadProduct(), presale.reload()]))

  const presaleActivity = presale.data?.activity
  const promotion = useMemo(
    () => classifyPromotion(goods, { groupBuyingInfo, presaleActivity, bargain: bargain.data }),
    [goods, groupBuyingInfo, presaleActivity, bargain.data],
  )

  return {
    ...promotion,
    promotions: getPromotionRows(goods, presaleActivity),
    presaleActivity,
    /** Until it is there, nobody knows whether the goods are bought or reserved. */
    isPresaleKnown: !isPresaleGoods(goods) || presale.data !== undefined,
    isPresaleMissing: presale.failed,
    refreshPresaleActivities: presale.reload,
  }
}
