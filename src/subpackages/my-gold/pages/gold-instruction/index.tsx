import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoad } from '@/components/hooks/useLoad'
import { RulesPage } from '@/features/points/RulesPage'
import { withPointsFrame } from '@/features/points/withPointsFrame'
import { useOwnName } from '@/links/webPage'
import { Disabled } from '@/page-shell/disabled'
import { useNavigationTitle } from '@/page-shell/useNavigationTitle'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { getGoldExchangeRules } from '@/services/points/gold'

import { useGoldAccount } from '../../useGoldAccount'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/my-gold/pages/gold-instruction/index': { title?: string }
  }
}

function GoldsInstruction() {
  const given = useOwnName(usePageQuery<'/subpackages/my-gold/pages/gold-instruction/index'>().title)
  const { name } = useGoldAccount(useIsLoggedIn() && !given)
  useNavigationTitle(`${given || name || '金币'}说明`)
  const rules = useLoad(async () => (await getGoldExchangeRules()).data?.description ?? '', [], undefined, {
    keep: true,
  })
  return <RulesPage rules={rules} />
}

export default withPointsFrame(GoldsInstruction, [Disabled.Share], { isWhite: true })
