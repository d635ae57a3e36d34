import { PageType } from '@/common/enums/page'
import { Skeleton } from '@/components/Skeleton'
import { Decoration } from '@/design/engine/Decoration'
import { useDesignedFrame } from '@/design/engine/useDesignedFrame'
import { useDesignedPage } from '@/design/engine/useDesignedPage'
import { usePagePopups } from '@/design/engine/usePagePopups'
import { useStoredTree } from '@/design/engine/useStoredTree'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { getFrontPageByType } from '@/services/page'

const loadPage = () => getFrontPageByType({ type: PageType.MemberCenter, relationSubsite: true })

/** What the current mall has for the member. */
function MemberCenterPage() {
  const { page, event } = useDesignedPage(loadPage)
  useDesignedFrame(page)
  useStoredTree('/pages/member-center/index', page?.tree)
  return (
    <Skeleton loading={!page} title row={30}>
      <Decoration tree={page?.tree} pageType={PageType.MemberCenter} event={event} />
    </Skeleton>
  )
}

export default withBasicPage([Disabled.PullDownRefresh, Disabled.ReachBottom])(
  withBasicTheme({ navigatorBar: {}, page: { disableScroll: true }, tabBar: true })(MemberCenterPage),
)
