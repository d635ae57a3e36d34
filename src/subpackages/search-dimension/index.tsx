import { PageType } from '@/common/enums/page'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Skeleton } from '@/components/states/Skeleton'
import { Decoration } from '@/design/engine/Decoration'
import { useDesignedFrame } from '@/design/engine/useDesignedFrame'
import { useDesignedPage } from '@/design/engine/useDesignedPage'
import { useStoredTree } from '@/design/engine/useStoredTree'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { getDefaultSearchPageConfig, getFrontPageByType } from '@/services/mall/page'
import { isPlatformSearchPage } from '@/store/currentPage'

/** For all malls or for the current one, depending on where the search begins. */
async function loadPage() {
  const answer = (await isPlatformSearchPage())
    ? await getFrontPageByType({ type: PageType.PlatformSearch })
    : await getFrontPageByType({ type: PageType.StoreSearch, relationSubsite: true })
  if (answer.data.config) return answer
  const { data } = await getDefaultSearchPageConfig()
  return { ...answer, data: { ...answer.data, config: JSON.stringify(data) } }
}

/** Where members land who want to search. */
function SearchLandingPage() {
  const { page, event, failure } = useDesignedPage(loadPage)
  useDesignedFrame(page)
  useStoredTree('/subpackages/search-dimension/index', page?.tree)
  if (failure) return <LoadFailure {...failure} />
  return (
    <Skeleton loading={!page} title row={30}>
      <Decoration tree={page?.tree} pageType={PageType.StoreSearch} event={event} />
    </Skeleton>
  )
}

export default withBasicPage([Disabled.PullDownRefresh, Disabled.ReachBottom, Disabled.Share])(
  withBasicTheme({ navigatorBar: {}, page: { disableScroll: true }, support: false })(SearchLandingPage),
)
