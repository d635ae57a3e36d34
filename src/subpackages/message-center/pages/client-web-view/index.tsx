import { PartnerSite } from '@/features/mall/PartnerSite'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { partnerSites } from '@/store/settings'

/** The online customer service. The query tells it which page, goods or order the member has come from. */
function ClientWebView() {
  return <PartnerSite site={partnerSites.customerService} query={usePageQuery()} />
}

export default withBasicPage([Disabled.Share])(ClientWebView)
