import { getPx } from '@/common/pure/layout'
import type { FanGroup, NotesChartPoint } from '@/services/content/creatorData'

interface LineSeries {
  type: 'line'
  data: number[]
  name: string
  showSymbol: false
  lineStyle: { width: number }
}

interface Gradient {
  type: 'linear'
  x: number
  y: number
  x2: number
  y2: number
  colorStops: { offset: number; color: string }[]
  /** It runs within each bar. */
  global: false
}

interface BarSeries {
  type: 'bar'
  data: number[]
  barWidth: number
  itemStyle: { normal: { color: Gradient } }
}

/** What `Chart` draws. Lengths are points of the screen. */
export interface ChartOption {
  color?: string[]
  legend?: { bottom: number; data: string[] }
  tooltip: { show: boolean; trigger: 'axis' }
  grid: { top: number; bottom: number }
  /** Without a gap, the first and the last category stand on the edges. */
  xAxis: { type: 'category'; data: string[]; boundaryGap?: boolean }
  yAxis: { type: 'value'; splitLine: { lineStyle: { type: 'dashed' | 'solid' } } }
  series: [LineSeries | BarSeries]
}

const common: Pick<ChartOption, 'tooltip' | 'yAxis'> = {
  tooltip: { show: true, trigger: 'axis' },
  yAxis: { type: 'value', splitLine: { lineStyle: { type: 'dashed' } } },
}

export const trendOption = (name: string, color: string, points: NotesChartPoint[]): ChartOption => ({
  ...common,
  color: [color],
  legend: { bottom: 20, data: [name] },
  grid: { top: 40, bottom: 80 },
  xAxis: { type: 'category', data: points.map(({ date }) => date), boundaryGap: false },
  series: [
    {
      type: 'line',
      data: points.map(({ value }) => value),
      name,
      showSymbol: false,
      lineStyle: { width: 1 },
    },
  ],
})

export function distributionOption(groups: FanGroup[], [top, bottom]: [string, string]): ChartOption {
  const colorStops = [
    { offset: 0, color: top },
    { offset: 1, color: bottom },
  ]
  return {
    ...common,
    grid: { top: 40, bottom: 20 },
    xAxis: { type: 'category', data: groups.map(({ name }) => name) },
    series: [
      {
        type: 'bar',
        data: groups.map(({ value }) => value),
        barWidth: getPx(54),
        itemStyle: {
          normal: { color: { type: 'linear', x: 0, y: 0, x2: 0, y2: 1, colorStops, global: false } },
        },
      },
    ],
  }
}
