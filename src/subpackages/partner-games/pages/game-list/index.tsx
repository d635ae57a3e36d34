import { WithoutSubsite } from '@/components/states/WithoutSubsite'
import { PartnerSite } from '@/features/mall/PartnerSite'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { partnerSites } from '@/store/settings'

import { readGameListRoute } from '../../gameRoutes'
import { LoginFirst } from '../../LoginFirst'
import { useGamePage } from '../../useGamePage'

function GameList() {
  const { targetMobile, currentSubsiteId } = useGamePage(readGameListRoute(usePageQuery()))
  if (!targetMobile) return <LoginFirst />
  if (!currentSubsiteId) return <WithoutSubsite />
  return (
    <PartnerSite
      site={partnerSites.games}
      query={{ type: 'show', target_mobile: targetMobile, store_id: currentSubsiteId }}
    />
  )
}

export default withBasicPage([Disabled.Share])(GameList)
