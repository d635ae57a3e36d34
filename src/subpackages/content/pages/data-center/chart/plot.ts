import type { ChartOption } from './chartOptions'

const STEPS = 4
const DIGIT_WIDTH = 7
const LABEL_WIDTH = 44

/** Round values from 0, or from below it, that hold all the given ones. */
export function ticksOf(values: number[]) {
  const low = Math.min(0, ...values)
  const high = Math.max(1, ...values)
  const rough = Math.max(1, (high - low) / STEPS)
  const power = 10 ** Math.floor(Math.log10(rough))
  const step = power * ([1, 2, 5].find((factor) => factor * power >= rough) ?? 10)
  const first = Math.floor(low / step)
  return Array.from({ length: Math.ceil(high / step) - first + 1 }, (_, index) => (first + index) * step)
}

/** Where everything of a chart stands. */
export function plot({ grid, xAxis, series: [series] }: ChartOption, width: number, height: number) {
  const values = xAxis.data.map((_, index) => Number(series.data[index]) || 0)
  const ticks = ticksOf(values)
  const [low, high] = [Math.min(...ticks), Math.max(...ticks)]
  const left = Math.max(LABEL_WIDTH / 2, String(high).length * DIGIT_WIDTH + 10)
  const right = width - LABEL_WIDTH / 2
  const bottom = height - grid.bottom
  const yOf = (value: number) => bottom - ((value - low) / (high - low)) * (bottom - grid.top)

  const isOnEdges = xAxis.boundaryGap === false && values.length > 1
  const band = (right - left) / Math.max(1, values.length - (isOnEdges ? 1 : 0))
  const labelStep = Math.ceil(LABEL_WIDTH / band)
  return {
    left,
    right,
    top: grid.top,
    bottom,
    band,
    labelWidth: Math.min(band * labelStep, 2 * (isOnEdges ? LABEL_WIDTH / 2 : band)),
    zero: yOf(0),
    ticks: ticks.map((value) => ({ value, y: yOf(value) })),
    points: values.map((value, index) => ({
      name: xAxis.data[index],
      value,
      x: left + band * (index + (isOnEdges ? 0 : 0.5)),
      y: yOf(value),
      hasLabel: index % labelStep === 0,
    })),
  }
}

export type Plot = ReturnType<typeof plot>
