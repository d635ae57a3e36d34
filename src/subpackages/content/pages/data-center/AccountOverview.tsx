import { DataIndexType } from '@/common/enums/content'
import { VorlinSupportWrapper } from '@/page-shell/VorlinSupport'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { Id } from '@/services/client'
import { DataIndex, getNotesOverview } from '@/services/content/creatorData'

import { BasicFigures } from './BasicFigures'
import { overviewTargets } from './metrics'
import { useFigures } from './useFigures'

/** Each with the figure that is selected when the group is. */
const groups = [
  { text: '浏览', dataIndex: DataIndex.Browse, metric: DataIndexType.ViewPV },
  { text: '互动', dataIndex: DataIndex.Interact, metric: DataIndexType.Like },
]

export function AccountOverview({ memberId }: { memberId: Id }) {
  const first = { dataIndex: DataIndex.Browse, metric: DataIndexType.ViewUV }
  const figures = useFigures(memberId, first, getNotesOverview)
  const { choice, choose, counts, isFirstPeriod } = figures
  return (
    <ScrollArea>
      <VorlinSupportWrapper>
        <BasicFigures
          figures={figures}
          groups={groups.map(({ text, ...group }) => ({
            text,
            isSelected: group.dataIndex === choice.dataIndex,
            onPress: () => choose(group),
          }))}
          targets={isFirstPeriod && !counts.data ? [] : overviewTargets(counts.data, choice.dataIndex)}
        />
      </VorlinSupportWrapper>
    </ScrollArea>
  )
}
