import { FrontPointRulesDescType } from '@/common/enums/creditShop'
import { useLoad } from '@/components/hooks/useLoad'
import { RulesPage } from '@/features/points/RulesPage'
import { withPointsFrame } from '@/features/points/withPointsFrame'
import { Disabled } from '@/page-shell/disabled'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { getFrontPointRulesDescSubsite } from '@/services/points/points'
import { describeSubsite } from '@/store/selectors'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/my-points/pages/points-instruction/index': { type?: FrontPointRulesDescType }
  }
}

function PointsInstruction() {
  const query = usePageQuery<'/subpackages/my-points/pages/points-instruction/index'>()
  const type = Object.values(FrontPointRulesDescType).find((known) => known === query.type)
  const rules = useLoad(
    async () => (await getFrontPointRulesDescSubsite(describeSubsite().id, type)).data?.desc ?? '',
    [],
    undefined,
    { keep: true },
  )
  return <RulesPage rules={rules} />
}

export default withPointsFrame(PointsInstruction, [Disabled.Share], { isWhite: true })
