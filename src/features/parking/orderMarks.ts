import type { Id } from '@/services/client'

export interface Marks {
  ids: Id[]
  /** "本页全选": it stays on while further rows arrive unmarked. */
  selectPageAll: boolean
  /** "全部全选": every order, loaded or not. */
  selectAll: boolean
}

/** The rows that there are to mark. */
export interface Loaded {
  ids: Id[]
  isComplete: boolean
}

export const noMarks: Marks = { ids: [], selectPageAll: false, selectAll: false }

export const isMarked = (marks: Marks, id: Id) => marks.selectAll || marks.ids.includes(id)

export function toggleItem(marks: Marks, loaded: Loaded, tapped: Id): Marks {
  const ids = loaded.ids.filter((id) => isMarked(marks, id) !== (id === tapped))
  const selectPageAll = ids.length === loaded.ids.length
  return { ids, selectPageAll, selectAll: selectPageAll && loaded.isComplete }
}

export const togglePageAll = (marks: Marks, { ids, isComplete }: Loaded): Marks =>
  marks.selectPageAll ? { ...noMarks } : { ids, selectPageAll: true, selectAll: isComplete }

export const toggleSelectAll = (marks: Marks, { ids }: Loaded): Marks =>
  marks.selectAll ? { ...noMarks } : { ids, selectPageAll: true, selectAll: true }
