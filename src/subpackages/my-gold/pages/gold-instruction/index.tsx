import { useLoad } from '@/components/hooks/useLoad'
import { RulesPage } from '@/features/points/RulesPage'
import { withPointsFrame } from '@/features/points/withPointsFrame'
import { useOwnName } from '@/links/webPage'
import { Disabled } from '@/page-shell/disabled'
import { useNavigationTitle } from '@/page-shell/useNavigationTitle'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { getGoldExchangeRules } from '@/services/points/gold'

function GoldsInstruction() {
  useNavigationTitle(`${useOwnName(usePageQuery().title) || '金币'}说明`)
  const rules = useLoad(async () => (await getGoldExchangeRules()).data?.description ?? '', [], undefined, {
    keep: true,
  })
  return <RulesPage rules={rules} />
}

export default withPointsFrame(GoldsInstruction, [Disabled.Share], { isWhite: true })
