import { useLoad } from '@/components/hooks/useLoad'
import { PartFailure } from '@/components/states/PartFailure'
import { Products } from '@/features/points/shelf/Products'
import type { ShelfSettings } from '@/features/points/shelf/shelfSettings'
import { useOptionalPageInstance } from '@/platform/navigation/PageHost'
import type { Id } from '@/services/client'
import { getFrontCreditProductsGoods } from '@/services/goods/shelfGoods'

interface Props extends ShelfSettings {
  entities?: { goodsId: Id }[] | null
}

/** Offers of the points shop that an operator has picked. */
export default function CreditProducts({ entities, ...settings }: Props) {
  const page = useOptionalPageInstance()
  const goodsIds = entities?.map(({ goodsId }) => goodsId).join(',')
  const goods = useLoad(
    !!goodsIds && (async () => (await getFrontCreditProductsGoods(goodsIds, page)).data),
    [goodsIds],
  )
  if (goods.failed) return <PartFailure text="商品加载失败" onRetry={goods.reload} />
  // Every block is told the type of its page. The shelf would take that for the points shop, and draw its filters.
  return <Products {...settings} pageType={undefined} goods={goods.data} askAgain={goods.reload} />
}
