import { PageType } from '@/common/enums/page'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Decoration } from '@/design/engine/Decoration'
import { useDesignedFrame } from '@/design/engine/useDesignedFrame'
import { useDesignedPage } from '@/design/engine/useDesignedPage'
import { shareQuery } from '@/features/mall/shareQuery'
import { useOwnName } from '@/links/webPage'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { useLoginReturn } from '@/page-shell/useLoginReturn'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { getDefaultCreditProductListConfig, getFrontPageByType } from '@/services/mall/page'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { describeSubsite } from '@/store/selectors'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/credit-shop/index': { id?: Id; name?: string }
  }
}

/** A mall whose operator has designed no shop gets the default one. */
async function loadShop(givenName?: string) {
  const answer = await getFrontPageByType({ type: PageType.CreditShop, relationSubsite: true })
  const config = answer.data?.config || JSON.stringify((await getDefaultCreditProductListConfig()).data)
  const name = answer.data?.name || givenName || '专题活动'
  Sensors.track(SensorsEvent.ActivitiesPageView, {
    userOrgname: describeSubsite().name,
    activitiesNames: name,
  })
  return { ...answer, data: { ...answer.data, name, config } }
}

function CreditShopPage() {
  const { id = '', name: given } = usePageQuery<'/subpackages/credit-shop/index'>()
  const name = useOwnName(given)
  const { page, event, share, failure } = useDesignedPage(() => loadShop(name))
  useDesignedFrame(page, page?.name ?? name)
  // The page reloads at every return: there is nothing left to do after a login.
  useLoginReturn()
  usePageHandlers({ onShareAppMessage: () => share(shareQuery(id)) })

  if (failure) return <LoadFailure {...failure} />
  return <Decoration tree={page?.tree} pageType={PageType.CreditShop} event={event} />
}

export default withBasicPage()(CreditShopPage)
