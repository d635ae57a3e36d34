import { createHash } from 'node:crypto'

/** Is asked of every field of an answer, such as `GET /orders.result[2].price`: whether the mall leaves it out. */
type LeavesOut = (field: string) => boolean

function thinFields(value: unknown, name: string, leavesOut: LeavesOut): unknown {
  if (Array.isArray(value)) {
    return value.map((entry, index) => thinFields(entry, `${name}[${index}]`, leavesOut))
  }
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value).map(([key, field]) => {
      const place = `${name}.${key}`
      return [key, field !== null && leavesOut(place) ? null : thinFields(field, place, leavesOut)]
    }),
  )
}

/** The answer with `null` in place of what is left out, at every depth. An answer that is a list may go as a whole. */
export const thin = (answer: unknown, call: string, leavesOut: LeavesOut) =>
  Array.isArray(answer) && leavesOut(call) ? null : thinFields(answer, call, leavesOut)

/** Without its own key, a record or a session cannot be used at all. */
const isSpared = (field: string) => /\.(id|user_session)$/.test(field)

/** One field in thirty. A way always names the same ones. */
export const oneInThirty =
  (way: number): LeavesOut =>
  (field) =>
    !isSpared(field) && createHash('md5').update(`${way} ${field}`).digest().readUInt32BE() % 30 === 0
