import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { usePagedList } from '@/components/hooks/usePagedList'
import { PagedList } from '@/components/lists/PagedList'
import { Empty } from '@/components/states/Empty'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { getRecordsParamsMine } from '@/services/promotions/presale'
import { tellCallFailure } from '@/session/reportAndTell'
import { getImageUrlByGlobal } from '@/store/theme'

import { ReservationCard } from './ReservationCard'

/** The presale goods that the member has reserved. */
function Reserve() {
  useLoginNeeded()
  const reservations = usePagedList(
    useIsLoggedIn() && (async (page) => (await getRecordsParamsMine({ page, perPage: 10 })).data),
    [],
    tellCallFailure,
  )
  return (
    <PagedList
      list={reservations}
      renderRow={(reservation) => <ReservationCard {...reservation} />}
      empty={<Empty picture={getImageUrlByGlobal('empty_search.png')} label="暂无预约" />}
      bottom={<VorlinSupport />}
    />
  )
}

export default withBasicPage()(withBasicTheme({ navigatorBar: {}, page: { disableScroll: true } })(Reserve))
