import { useState } from 'react'

import type { DataIndexType } from '@/common/enums/content'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import type { Id } from '@/services/client'
import { type DataIndex, DateScope, type FigureQuery, getNotesChart } from '@/services/content/creatorData'

import { trendOption } from './chart/chartOptions'
import { metricNames } from './metrics'

interface Choice {
  metricDay: DateScope
  dataIndex: DataIndex
  metric: DataIndexType
}

export type Figures<Counts = unknown> = ReturnType<typeof useFigures<Counts>>

/** The counts of a period, and the trend of the chosen one. */
export function useFigures<Counts>(
  memberId: Id,
  first: Omit<Choice, 'metricDay'>,
  getCounts: (query: FigureQuery) => Promise<Counts>,
) {
  const [choice, setChoice] = useState<Choice>({ metricDay: DateScope.Recent7Date, ...first })
  // Every press loads anew, also one on what is chosen already.
  const [presses, setPresses] = useState({ period: 0, any: 0 })
  const { metricDay, dataIndex, metric } = choice

  /** They hold all groups of the period: only a period asks for them again. */
  const counts = useLoad(() => getCounts({ memberId, metricDay, dataIndex }), [presses.period])
  const trend = useLoad(
    async () => trendOption(metricNames[metric], await getNotesChart({ memberId, ...choice })),
    [presses.any],
    () => {},
  )
  useLoadingIndicator(counts.loading)

  function choose(change: Partial<Choice>) {
    setChoice({ ...choice, ...change })
    setPresses({ period: presses.period + (change.metricDay ? 1 : 0), any: presses.any + 1 })
  }

  return { choice, choose, counts, trend, isFirstPeriod: presses.period === 0 }
}
