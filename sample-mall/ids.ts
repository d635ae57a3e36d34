/** An id as a call brings it: from a path, a query or a body. */
export type SentId = number | string | null | undefined

export const withId = <Entry extends { id: number }>(entries: readonly Entry[], id: SentId) =>
  entries.find((entry) => entry.id === Number(id))

/** Hands out ids, one after the other. */
export function countFrom(first: number) {
  let next = first
  return () => next++
}
