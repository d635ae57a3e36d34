import { useState } from 'react'

import type { DataIndexType } from '@/common/enums/content'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import type { Id } from '@/services/client'
import { type DataIndex, DateScope, type FigureQuery, getNotesChart } from '@/services/content/creatorData'
import { getColorByTheme } from '@/store/theme'

import { trendOption } from './chart/chartOptions'
import { metricNames } from './metrics'

interface Choice {
  metricDay: DateScope
  dataIndex: DataIndex
  metric: DataIndexType
}

export type Figures<Counts = unknown> = ReturnType<typeof useFigures<Counts>>

/** The counts of a period, and the trend of the chosen one. Both stay until newer ones have come. */
export function useFigures<Counts>(
  memberId: Id,
  first: Omit<Choice, 'metricDay'>,
  getCounts: (query: FigureQuery) => Promise<Counts>,
) {
  const [choice, setChoice] = useState<Choice>({ metricDay: DateScope.Recent7Date, ...first })

  const loadCounts = ({ metricDay, dataIndex }: Choice) => getCounts({ memberId, metricDay, dataIndex })
  async function loadTrend(chosen: Choice) {
    const points = await getNotesChart({ memberId, ...chosen })
    return trendOption(metricNames[chosen.metric], getColorByTheme('primary') ?? '#000', points ?? [])
  }

  const counts = useLoad(() => loadCounts(choice))
  const trend = useLoad(
    () => loadTrend(choice),
    [],
    () => {},
  )
  useLoadingIndicator(counts.loading)

  /** The counts of a period hold all its groups: only a period asks for them again. */
  function choose(change: Partial<Choice>) {
    const next = { ...choice, ...change }
    setChoice(next)
    if (change.metricDay) void counts.change(() => loadCounts(next))
    void trend.change(() => loadTrend(next))
  }

  return { choice, choose, counts, trend }
}
