import { useLoad } from '@/components/hooks/useLoad'
import { usePageInstance } from '@/platform/navigation/PageHost'
import type { PageInstance } from '@/platform/navigation/pageStack'
import { getFrontGoodsBasicInfosV2 } from '@/services/goods/shelfGoods'

import { type ChosenGoods, joinIds } from './settings'

/** Where a page is for all malls, it shows the very goods that were chosen; elsewhere, this mall's of each product. */
export function useChosenGoods(
  entities: ChosenGoods[] | undefined,
  isForAllMalls: (page: PageInstance) => Promise<boolean>,
) {
  const page = usePageInstance()
  const goodsIds = joinIds(entities, 'goodsId')
  const productIds = joinIds(entities, 'productId')

  async function load() {
    const asked = (await isForAllMalls(page)) || !productIds ? { goodsIds } : { productIds }
    return (await getFrontGoodsBasicInfosV2(asked)).data
  }
  return useLoad(!!(goodsIds || productIds) && load, [goodsIds, productIds])
}
