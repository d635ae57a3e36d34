import { ReserveServiceOrderStatus as Status } from '@/common/enums/reservation'
import { PageCodePopup } from '@/features/reservations/ReservationCodePopups'
import { laterTabs, type ListSettings, ReservationList } from '@/features/reservations/ReservationList'
import { CustomNavBar } from '@/page-shell/CustomNavBar'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { getCurrentSubsite } from '@/store/selectors'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/reserve-service/pages/orders/index': { status?: Status }
  }
}

const settings: ListSettings = {
  tabs: [{ status: Status.Create, title: '待支付' }, ...laterTabs],
  queryOf: (status) => ({ status }),
  getSubsiteName: () => getCurrentSubsite()?.subsiteName,
  CodePopup: PageCodePopup,
}

export default function ReserveServiceOrdersPage() {
  useLoginNeeded()
  const { status } = usePageQuery<'/subpackages/reserve-service/pages/orders/index'>()
  return (
    <>
      <CustomNavBar title="我的预约" />
      <ReservationList
        firstStatus={Object.values(Status).find((each) => each === status)}
        settings={settings}
      />
    </>
  )
}
