import { usePagedList } from '@/components/hooks/usePagedList'
import { PagedList } from '@/components/lists/PagedList'
import { Empty } from '@/components/states/Empty'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { getRecordsParamsMine } from '@/services/promotions/presale'
import { getImageUrlByGlobal } from '@/store/theme'

import { ReservationCard } from './ReservationCard'

/** The presale goods that the member has reserved. */
function Reserve() {
  const reservations = usePagedList(
    useLoginNeeded() && (async (page) => (await getRecordsParamsMine({ page, perPage: 10 })).data),
    [],
    '接口错误',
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

export default withBasicPage()(Reserve)
