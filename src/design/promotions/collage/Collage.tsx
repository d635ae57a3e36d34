import { useLoad } from '@/components/hooks/useLoad'
import { PartFailure } from '@/components/states/PartFailure'
import { type DesignedLink, followLink } from '@/design/shared/Linked'
import { type ChosenGoods, joinIds, type ShelfSettings, usualParts } from '@/design/shared/shelf/settings'
import { SoldoutEnum } from '@/features/goods/card/cardEnums'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { getFrontCollageGoods } from '@/services/goods/shelfGoods'

import { OfferShelf } from '../OfferShelf'
import { CollagePart, CollageProductCard } from './CollageProductCard'

interface Props extends Omit<ShelfSettings, 'layout'> {
  entities?: ChosenGoods[]
  cardLayout?: ShelfSettings['layout']
  soldout?: SoldoutEnum
  /** Where "查看更多" leads. No page lists all group offers, so without it there is no such tile. */
  operator?: DesignedLink
}

const allParts = [...usualParts, ...Object.values(CollagePart)]

/** Goods that are cheaper for a group. */
export default function Collage({
  entities,
  cardLayout,
  soldout,
  operator,
  controller = allParts,
  ...others
}: Props) {
  const page = usePageInstance()
  const goodsIds = joinIds(entities, 'goodsId')
  const { data, failed, reload } = useLoad(
    !!goodsIds && (async () => (await getFrontCollageGoods(goodsIds, page)).data),
    [goodsIds],
  )

  if (failed) return <PartFailure text="商品加载失败" onRetry={reload} />
  const shown = data?.filter(({ stock }) => soldout !== SoldoutEnum.Hide || stock !== 0)
  if (!shown?.length) return null
  const settings = { ...others, controller, layout: cardLayout }
  const leadsOn = operator && controller.includes(CollagePart.ViewMore)
  return (
    <OfferShelf
      settings={settings}
      goods={shown}
      onMorePress={leadsOn ? () => followLink(operator) : undefined}
    >
      {(goods) => <CollageProductCard goods={goods} settings={settings} />}
    </OfferShelf>
  )
}
