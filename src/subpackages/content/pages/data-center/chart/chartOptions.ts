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

/** Without those whose value is not known, which is not 0. */
function columnsOf(rows: { name: string | null; value: number | null }[]) {
  const known = rows.filter(({ value }) => value !== null)
  return { names: known.map(({ name }) => name ?? ''), values: known.map(({ value }) => Number(value)) }
}

export function trendOption(name: string, points: NotesChartPoint[]): ChartOption {
  const { names, values } = columnsOf(points.map(({ date, value }) => ({ name: date, value })))
  return {
    ...common,
    legend: { bottom: 20, data: [name] },
    grid: { top: 40, bottom: 80 },
    xAxis: { type: 'category', data: names, boundaryGap: false },
    series: [{ type: 'line', data: values, name, showSymbol: false, lineStyle: { width: 1 } }],
  }
}

export function distributionOption(groups: FanGroup[], [top, bottom]: [string, string]): ChartOption {
  const { names, values } = columnsOf(groups)
  const colorStops = [
    { offset: 0, color: top },
    { offset: 1, color: bottom },
  ]
  return {
    ...common,
    grid: { top: 40, bottom: 20 },
    xAxis: { type: 'category', data: names },
    series: [
      {
        type: 'bar',
        data: values,
        barWidth: getPx(54),
        itemStyle: {
          normal: { color: { type: 'linear', x: 0, y: 0, x2: 0, y2: 1, colorStops, global: false } },
        },
      },
    ],
  }
}
