import { useMemo } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import { classifyPromotion, isPresaleGoods, mayBeBargain } from '@/features/goods/classifyPromotion'
import { getPromotionRows } from '@/features/goods/promotionRows'
import { useLatest } from '@/platform/useLatest'
import { getBargainActivitiesByGoodsId } from '@/services/promotions/bargain'
import { getPresaleActivities } from '@/services/promotions/presale'

import type { Shown } from './useProduct'

export type Promotion = ReturnType<typeof usePromotion>

/** What the shown goods are sold under. When an activity begins or ends, the product is loaded anew. */
export function usePromotion({ product: { groupBuyingInfo }, goods }: Shown, reloadProduct: () => unknown) {
  const goodsId = goods.id
  const presale = useLoad(
    isPresaleGoods(goods) &&
      (async () => (await getPresaleActivities({ page: 1, goodsId })).data?.result?.[0] ?? null),
    [goodsId],
    '接口错误',
  )
  const bargain = useLoad(
    mayBeBargain(goods, groupBuyingInfo) &&
      (async () => (await getBargainActivitiesByGoodsId({ goodsId })).data),
    [goodsId],
  )

  const refresh = useLatest(() => void Promise.all([reloadProduct(), presale.reload(), bargain.reload()]))
  const presaleActivity = presale.data ?? undefined
  const promotion = useMemo(
    () =>
      classifyPromotion(goods, {
        groupBuyingInfo,
        presaleActivity,
        bargain: bargain.data,
        endCallback: refresh,
      }),
    [goods, groupBuyingInfo, presaleActivity, bargain.data, refresh],
  )

  return {
    ...promotion,
    promotions: getPromotionRows(goods, presaleActivity),
    presaleActivity,
    /** Until it is there, nobody knows whether the goods are bought or reserved. */
    isPresaleKnown: !isPresaleGoods(goods) || presale.data !== undefined,
    isPresaleMissing: presale.failed,
    refreshPresaleActivities: presale.reload,
    refresh,
  }
}
