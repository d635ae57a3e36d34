import { PageType } from '@/common/enums/page'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Skeleton } from '@/components/states/Skeleton'
import { Decoration } from '@/design/engine/Decoration'
import { useDesignedFrame } from '@/design/engine/useDesignedFrame'
import { useDesignedPage } from '@/design/engine/useDesignedPage'
import { usePagePopups } from '@/design/engine/usePagePopups'
import { useStoredTree } from '@/design/engine/useStoredTree'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { getFrontPageByType } from '@/services/mall/page'

const loadPage = () => getFrontPageByType({ type: PageType.Platform })

/** The online mall of the whole group. */
function PlatformPage() {
  const { page, failure, event, share } = useDesignedPage(loadPage)
  useDesignedFrame(page)
  useStoredTree('/pages/platform/index', page?.tree)
  usePagePopups('PLATFORM', page !== undefined)
  usePageHandlers({ onShareAppMessage: () => share() })
  if (failure) return <LoadFailure {...failure} />
  return (
    <Skeleton loading={!page} row={30}>
      <Decoration tree={page?.tree} pageType={PageType.Platform} event={event} />
    </Skeleton>
  )
}

export default withBasicPage()(withBasicTheme({ tabBar: true })(PlatformPage))
