import { FrontPointRulesDescType } from '@/common/enums/creditShop'
import { useSubsiteLoad } from '@/components/hooks/useSubsiteLoad'
import { RulesPage } from '@/features/points/RulesPage'
import { withPointsFrame } from '@/features/points/withPointsFrame'
import { Disabled } from '@/page-shell/disabled'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { getFrontPointRulesDescSubsite } from '@/services/points/points'

function PointsInstruction() {
  const query = usePageQuery()
  const type = Object.values(FrontPointRulesDescType).find((known) => known === query.type)
  const rules = useSubsiteLoad(
    async (subsiteId) => (await getFrontPointRulesDescSubsite(subsiteId, type)).data?.desc ?? '',
    [],
    undefined,
    { keep: true },
  )
  return <RulesPage rules={rules} />
}

export default withPointsFrame(PointsInstruction, [Disabled.Share], { isWhite: true })
