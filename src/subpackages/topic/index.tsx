import { useEffect } from 'react'

import { PageType } from '@/common/enums/page'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Decoration } from '@/design/engine/Decoration'
import { useDesignedFrame } from '@/design/engine/useDesignedFrame'
import { useDesignedPage } from '@/design/engine/useDesignedPage'
import { useSubsiteCheck } from '@/design/engine/useSubsiteCheck'
import { ActivityChangeSubsiteModal } from '@/features/mall/ActivityChangeSubsiteModal'
import { shareQuery } from '@/features/mall/shareQuery'
import { useOwnName } from '@/links/webPage'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { useLoginReturn } from '@/page-shell/useLoginReturn'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { getFrontPageById } from '@/services/mall/page'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { describeSubsite } from '@/store/selectors'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/topic/index': { id?: Id; name?: string }
  }
}

/** A page that the operator made for a campaign, for some of the malls or for all. */
function TopicPage() {
  const { id = '', name } = usePageQuery<'/subpackages/topic/index'>()
  const { page, event, share, failure } = useDesignedPage(() =>
    getFrontPageById({ type: PageType.Topic, id }),
  )
  const title = useOwnName(name) || page?.name
  useDesignedFrame(page, title)
  useVisitTracking(page && title)
  const subsiteCheck = useSubsiteCheck()
  // The page reloads at every return: there is nothing left to do after a login.
  useLoginReturn()
  usePageHandlers({ onShareAppMessage: () => share(shareQuery(id)) })
  return (
    <>
      {failure && <LoadFailure {...failure} />}
      <Decoration tree={page?.tree} pageType={PageType.Topic} event={event} />
      <ActivityChangeSubsiteModal ref={subsiteCheck} />
    </>
  )
}

function useVisitTracking(activitiesNames: string | undefined) {
  useEffect(() => {
    if (activitiesNames === undefined) return
    Sensors.track(SensorsEvent.ActivitiesPageView, { userOrgname: describeSubsite().name, activitiesNames })
  }, [activitiesNames])
}

export default withBasicPage()(TopicPage)
