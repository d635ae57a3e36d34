import { PartnerSite } from '@/features/mall/PartnerSite'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { partnerSites } from '@/store/settings'

import { readGameRoute } from '../../gameRoutes'
import { LoginFirst } from '../../LoginFirst'
import { useGamePage } from '../../useGamePage'

function GameDetail() {
  const { mobile, subsiteId, gameId } = readGameRoute(usePageQuery())
  const { targetMobile } = useGamePage({ subsiteId })
  if (!targetMobile) return <LoginFirst />
  return (
    <PartnerSite
      site={partnerSites.games}
      query={{ type: 'show', mobile, store_id: subsiteId, game_id: gameId, target_mobile: targetMobile }}
    />
  )
}

export default withBasicPage([Disabled.Share])(GameDetail)
