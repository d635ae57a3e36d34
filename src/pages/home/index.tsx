import { PageType } from '@/common/enums/page'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Skeleton } from '@/components/states/Skeleton'
import { Decoration } from '@/design/engine/Decoration'
import { useDesignedFrame } from '@/design/engine/useDesignedFrame'
import { useDesignedPage } from '@/design/engine/useDesignedPage'
import { usePagePopups } from '@/design/engine/usePagePopups'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { describeSubsite } from '@/store/selectors'

import { loadHomeDesign } from './loadHomeDesign'
import { useScannedCode } from './scannedCode'

const trackNewDesign = () =>
  Sensors.track(SensorsEvent.GoodsViewHomepage, {
    page_name: '电商首页',
    shopOrgname: describeSubsite().name,
  })

/** The current mall's own page. */
function HomePage() {
  useScannedCode()
  const { page, event, share, failure } = useDesignedPage(loadHomeDesign, trackNewDesign)
  useDesignedFrame(page)
  usePagePopups(PageType.Home, page !== undefined)
  usePageHandlers({ onShareAppMessage: () => share() })
  if (failure) return <LoadFailure {...failure} />
  return (
    <Skeleton loading={!page} title row={30}>
      <Decoration tree={page?.tree} pageType={PageType.Home} event={event} />
    </Skeleton>
  )
}

export default withBasicPage()(withBasicTheme({ tabBar: true })(HomePage))
