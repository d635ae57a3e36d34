import { hours, type Moment } from './clock'

export interface Mark {
  memberId: number
  id: number
  at: Moment
}

/** What members have marked, each thing once: favourites, likes, follows. Seeds are ids by member, the latest first. */
export function createMarks(seeds: Record<number, number[]> = {}) {
  let marks: Mark[] = Object.entries(seeds).flatMap(([memberId, ids]) =>
    ids.map((id, index) => ({ memberId: Number(memberId), id, at: Date.now() - hours(7 * (index + 1)) })),
  )
  /** A visitor has marked nothing. */
  const has = (memberId: number | undefined, id: number) =>
    marks.some((mark) => mark.memberId === memberId && mark.id === id)

  return {
    has,
    /** Tells whether it is new. */
    add(memberId: number, id: number) {
      if (has(memberId, id)) return false
      marks.unshift({ memberId, id, at: Date.now() })
      return true
    },
    remove(memberId: number, id: number) {
      marks = marks.filter((mark) => mark.memberId !== memberId || mark.id !== id)
    },
    /** The marks of one member, the latest first. */
    of: (memberId: number) => marks.filter((mark) => mark.memberId === memberId),
    /** The marks on one thing. */
    on: (id: number) => marks.filter((mark) => mark.id === id),
  }
}
