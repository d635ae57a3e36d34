import type { Params } from '@/platform/navigation/url'

import type { HotWord } from '../search/openSearch'

/** The hot words that the page was opened with, and which of them was on show. */
export function readHotSearches({ hotSearches = '', index }: Partial<Params>): {
  hotSearches: HotWord[]
  index: number
} {
  try {
    const words = JSON.parse(hotSearches) as unknown
    if (Array.isArray(words) && words.every(Boolean))
      return { hotSearches: words as HotWord[], index: Number(index) }
  } catch {
    // Opened without any, or from an address that somebody has changed.
  }
  return { hotSearches: [], index: 0 }
}
