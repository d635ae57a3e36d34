import { BargainActivityExecuteStatus } from '@/common/enums/bargain'
import { useLoad } from '@/components/hooks/useLoad'
import { PartFailure } from '@/components/states/PartFailure'
import { joinIds, type ShelfSettings } from '@/design/shared/shelf/settings'
import type { Id } from '@/services/client'
import { getBargainActivitiesIds, type ShelfBargain } from '@/services/promotions/bargain'

import { OfferShelf } from '../OfferShelf'
import { withTimes } from '../timedOffers/countDownInfo'
import { getMorePress } from '../timedOffers/getMorePress'
import { BargainCard } from './BargainCard'

const isOpen = ({ bargainGoods, executeStatus }: ShelfBargain) =>
  !!bargainGoods?.remainingQuantity && executeStatus !== BargainActivityExecuteStatus.ComPlete

/** Goods whose price members bargain down with their friends. */
export default function BargainActivity({
  entities,
  ...settings
}: ShelfSettings & { entities?: { id?: Id }[] }) {
  const ids = joinIds(entities, 'id')
  const {
    data: activities,
    failed,
    reload,
  } = useLoad(!!ids && (async () => withTimes((await getBargainActivitiesIds(ids)).data)), [ids])
  if (failed) return <PartFailure text="商品加载失败" onRetry={reload} />
  if (!activities?.length) return null
  return (
    <OfferShelf settings={settings} goods={activities.filter(isOpen)} onMorePress={getMorePress(activities)}>
      {(activity) => <BargainCard activity={activity} settings={settings} />}
    </OfferShelf>
  )
}
