import { ActivityMode } from '@/common/enums/product'
import { useAction } from '@/components/hooks/useAction'
import { useAfterLoad } from '@/components/hooks/useAfterLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { usePagedList } from '@/components/hooks/usePagedList'
import { LoadingStatusEnum } from '@/components/lists/LoadMore'
import { PagedList } from '@/components/lists/PagedList'
import { Empty } from '@/components/states/Empty'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { useNavigationTitle } from '@/page-shell/useNavigationTitle'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showDialog } from '@/platform/overlays/dialog'
import { getPresaleActivities, type PresaleQuery } from '@/services/promotions/presale'
import { isRefusal } from '@/services/request/errorMessages'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { type PresaleOffer, PresaleRow } from './PresaleRow'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/presale/index': { mode?: ActivityMode }
  }
}

const noPresales = new Error('The mall has no presales')

async function getActivities(query: PresaleQuery) {
  const { data } = await getPresaleActivities(query)
  if (!data?.result) throw noPresales
  const result = data.result.flatMap(({ mode, products }) =>
    (products ?? []).flatMap(({ product, goods }): PresaleOffer | [] =>
      product && goods ? { mode, product, goods } : [],
    ),
  )
  return { result, totalPage: data.totalPage }
}

function PresaleActivities() {
  const query = usePageQuery<'/subpackages/presale/index'>()
  const mode = (query.mode as ActivityMode | undefined) || ActivityMode.FullPayment
  useNavigationTitle(mode === ActivityMode.FullPayment ? '预售活动' : '预约活动')

  const subsiteIds = useStore((state) => state.subsite.entity?.id)
  const isMember: boolean = useLoginNeeded({
    leavesForHome: true,
    reload: () => void offers.onRefresh(),
  })
  const offers = usePagedList(
    isMember && !!subsiteIds && ((page) => getActivities({ page, mode, subsiteIds })),
    [mode],
    undefined,
    { keyOf: ({ goods }) => goods.id },
  )
  useLoadingIndicator(offers.loading || offers.status === LoadingStatusEnum.Loading)

  // Where only the network has failed, nobody knows whether the mall has any.
  const isClosed = offers.error === noPresales || isRefusal(offers.error)
  const leave = useAction(async () => {
    await showDialog({ title: '该门店暂未开启活动', showCancel: false, confirmText: '知道了' })
    return navigateBackIncludeHome
  })
  useAfterLoad({ data: isClosed ? offers.error : undefined, loading: offers.loading }, leave.run)

  return (
    <PagedList
      list={offers}
      renderRow={(offer) => <PresaleRow {...offer} />}
      placeholder={null}
      empty={<Empty picture={getImageUrlByGlobal('empty_search.png')} label="暂无活动" />}
      bottom={<VorlinSupport />}
    />
  )
}

export default withBasicPage()(withBasicTheme({ page: { enableBackgroundImage: true } })(PresaleActivities))
