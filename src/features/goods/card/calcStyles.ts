import type { ViewStyle } from 'react-native'

import { scaled } from '@/platform/window'

import { ProductListLayoutEnum as Layout } from './cardEnums'

const grids: Partial<Record<Layout, { gap: number; columns?: number }>> = {
  [Layout.Card]: { gap: 8, columns: 1 },
  [Layout.LineOfTwo]: { gap: 8, columns: 2 },
  [Layout.LineOfThree]: { gap: 8, columns: 3 },
  [Layout.List]: { gap: 16, columns: 1 },
  [Layout.ScrollX]: { gap: 8 },
}

export interface ShelfRoom {
  windowWidth: number
  /** Left and right together, in points. */
  padding?: number
  /** What each card leaves free, so that rounding never pushes the last of a row into the next. */
  slack?: number
  /** In points; 260 design pixels unless given. */
  stripCardWidth?: number
}

/** Without it phones would add up the cards of some screens to more than their row, and break it. */
const HAIR = 0.01

/** Every card has half a gap around it, and the shelf takes that back at its edges. */
export function calcStyles(
  layout: Layout,
  { windowWidth, padding, slack = 1, stripCardWidth }: ShelfRoom,
): { container?: ViewStyle; card?: { width: number; marginVertical: number; marginHorizontal: number } } {
  const grid = grids[layout]
  if (!grid) return {}
  const { gap, columns } = grid
  const width = columns
    ? (windowWidth - (columns - 1) * gap - (padding || 0)) / columns - Math.max(slack, HAIR)
    : (stripCardWidth ?? scaled(260, windowWidth))
  return {
    container: {
      margin: -gap / 2,
      ...(columns !== 1 && { flexDirection: 'row', flexWrap: columns ? 'wrap' : 'nowrap' }),
    },
    card: { width, marginVertical: gap / 2, marginHorizontal: gap / 2 },
  }
}
