import { WithoutSubsite } from '@/components/states/WithoutSubsite'
import { PartnerSite } from '@/features/mall/PartnerSite'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { partnerSites } from '@/store/settings'

import { readGameRoute } from '../../gameRoutes'
import { LoginFirst } from '../../LoginFirst'
import { useGamePage } from '../../useGamePage'

function Anniversary() {
  const route = readGameRoute(usePageQuery())
  const { targetMobile, currentSubsiteId } = useGamePage(route)
  const subsiteId = route.subsiteId || currentSubsiteId
  if (!targetMobile) return <LoginFirst />
  if (!subsiteId) return <WithoutSubsite />
  return (
    <PartnerSite
      site={partnerSites.anniversary}
      query={{
        type: 'show',
        target_mobile: targetMobile,
        store_id: subsiteId,
        mobile: route.mobile,
        game_id: route.gameId,
      }}
    />
  )
}

export default withBasicPage([Disabled.Share])(Anniversary)
