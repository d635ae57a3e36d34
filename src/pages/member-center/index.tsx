import { PageType } from '@/common/enums/page'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Skeleton } from '@/components/states/Skeleton'
import { Decoration } from '@/design/engine/Decoration'
import { useDesignedFrame } from '@/design/engine/useDesignedFrame'
import { useDesignedPage } from '@/design/engine/useDesignedPage'
import { useStoredTree } from '@/design/engine/useStoredTree'
import { useFloatingBarSpace } from '@/design/mall/customTabBar/useFloatingBarSpace'
import { UpgradeGiftBanner } from '@/design/member/upgradeGift/UpgradeGiftBanner'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { getFrontPageByType } from '@/services/mall/page'

import { useOrderTrack } from './useOrderTrack'
import { useProfileInvitation } from './useProfileInvitation'

const loadPage = () => getFrontPageByType({ type: PageType.MemberCenter, relationSubsite: true })

const additions = { root: { footSpace: 24 } }

/** What the member has in the current mall, and what the mall does for the member. */
function MemberCenterPage() {
  const { page, failure, event, share } = useDesignedPage(loadPage)
  useDesignedFrame(page)
  useStoredTree('/pages/member-center/index', page?.tree)
  useOrderTrack(!!page?.tree.props?.children?.some(({ type }) => type === 'orderManagement'))
  useProfileInvitation(page !== undefined)
  const barSpace = useFloatingBarSpace()
  usePageHandlers({ onShareAppMessage: () => share() })
  if (failure) return <LoadFailure {...failure} />
  return (
    <Skeleton loading={!page} title row={30}>
      <Decoration tree={page?.tree} additions={additions} pageType={PageType.MemberCenter} event={event} />
      <UpgradeGiftBanner bottom={barSpace} />
    </Skeleton>
  )
}

export default withBasicPage()(
  withBasicTheme({ navigatorBar: { share: false }, tabBar: true })(MemberCenterPage),
)
