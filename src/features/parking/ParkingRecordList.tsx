import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { usePagedList } from '@/components/hooks/usePagedList'
import { LoadingStatusEnum } from '@/components/lists/LoadMore'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { Empty } from '@/components/states/Empty'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { usePageEvents } from '@/platform/navigation/PageHost'
import { type CarparkOrderQuery, getFrontCarparkOrders } from '@/services/parking/carpark'
import { getImageUrlByGlobal } from '@/store/theme'

import { ParkingRecordCard } from './ParkingRecordCard'

/** The member's paid parking orders: those of the current mall, or with `entry` those of all malls. */
export function ParkingRecordList({ entry }: Pick<CarparkOrderQuery, 'entry'>) {
  const look = useLook()
  const orders = usePagedList(
    useIsLoggedIn() && (async (page) => (await getFrontCarparkOrders({ page, perPage: 20, entry })).data),
    [entry],
  )
  useLoadingIndicator(orders.status === LoadingStatusEnum.Loading)
  // The back end hears late of a payment, and only then is it among them.
  usePageEvents({ told: orders.readAgain })
  return (
    <PagedList
      list={orders}
      keyOf={({ id }) => id}
      renderRow={(order) => <ParkingRecordCard order={order} style={look.card} />}
      placeholder={null}
      empty={<ParkingFeeRecordsEmptyView />}
      bottom={<VorlinSupport />}
    />
  )
}

const ParkingFeeRecordsEmptyView = () => (
  <Empty picture={getImageUrlByGlobal('empty_parking.png')} label="还没有缴费记录" />
)

const useLook = createLook({ card: { marginTop: 24, marginHorizontal: 32 } })
