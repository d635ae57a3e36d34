import { useLoad } from '@/components/hooks/useLoad'
import { PartFailure } from '@/components/states/PartFailure'
import { getEntryParams } from '@/design/shared/getEntryParams'
import { type ChosenGoods, joinIds, type ShelfSettings } from '@/design/shared/shelf/settings'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { getTimeLimitProductVoluntarily, getTimeLimitValidate } from '@/services/promotions/flashSaleShelf'

import { OfferShelf } from '../OfferShelf'
import { withTimes } from '../timedOffers/countDownInfo'
import { getMorePress } from '../timedOffers/getMorePress'
import { FlashSaleProductCard } from './FlashSaleProductCard'

export enum ModeEnum {
  /** The back end chooses the goods. */
  Auto = 'auto',
  Custom = 'custom',
}

interface Props extends ShelfSettings {
  mode?: ModeEnum
  entities?: ChosenGoods[]
  /** Goods that are sold out stay on the shelf. */
  soldout?: boolean
}

export default function FlashSale({ mode, entities, soldout = true, ...settings }: Props) {
  const page = usePageInstance()
  const goodsIds = joinIds(entities, 'goodsId')

  const {
    data: loaded = [],
    failed,
    reload,
  } = useLoad(async () => {
    const { entry, entryId = '' } = await getEntryParams(page)
    const { data } = await (mode === ModeEnum.Auto
      ? getTimeLimitProductVoluntarily(entry, entryId)
      : getTimeLimitValidate(`${entry}_INDEX`, goodsIds))
    return withTimes(data)
  }, [mode, goodsIds])

  if (failed) return <PartFailure text="商品加载失败" onRetry={reload} />
  const shown = loaded.filter(({ balance }) => soldout || balance)
  if (shown.length === 0) return null
  return (
    <OfferShelf settings={settings} goods={shown} onMorePress={getMorePress(loaded)}>
      {(goods) => <FlashSaleProductCard goods={goods} settings={settings} askAgain={reload} />}
    </OfferShelf>
  )
}
