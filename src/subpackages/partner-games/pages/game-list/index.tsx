import { WithoutSubsite } from '@/components/states/WithoutSubsite'
import { PartnerSite } from '@/features/mall/PartnerSite'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { partnerSites } from '@/store/settings'

import { readGameListRoute } from '../../gameRoutes'
import { LoginFirst } from '../../LoginFirst'
import { useGamePage } from '../../useGamePage'
import { withGamePage } from '../../withGamePage'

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

export default withGamePage(GameList)
