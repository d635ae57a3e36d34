import type { Timed } from '@/design/shared/useEntriesInTime'
import { type LinkOperator, OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'
import { setSearchPageStorage } from '@/store/currentPage'

/** A word that the operator recommends to search for. */
export interface HotWord extends Timed {
  title: string
  /** Followed in place of a search. */
  operator?: LinkOperator
}

interface Start {
  hotWords?: HotWord[]
  /** The hot word on show. */
  index: number
  placeholder?: string
}

/** Opens the search page. It covers what the page is for that the member comes from. */
export function openSearch({ hotWords, ...start }: Start) {
  setSearchPageStorage()
  void navigateToNamed(OperatorType.Navigate, {
    target: 'search',
    hotSearches: JSON.stringify(hotWords),
    ...start,
  })
}
