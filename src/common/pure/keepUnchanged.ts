const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null

/**
 * The next value, in which everything that is equal to the previous value is the same object as there. So a comparison
 * of objects finds what has changed, and nothing else. Neither value is changed.
 */
export function keepUnchanged<Value>(before: unknown, next: Value): Value {
  if (!isRecord(before) || !isRecord(next) || Array.isArray(before) !== Array.isArray(next)) return next
  const kept = Object.entries(next).map(
    ([name, value]) => [name, keepUnchanged(before[name], value)] as const,
  )
  const isEqual =
    kept.length === Object.keys(before).length &&
    kept.every(([name, value]) => Object.hasOwn(before, name) && Object.is(value, before[name]))
  if (isEqual) return before as Value
  return (Array.isArray(next) ? kept.map(([, value]) => value) : Object.fromEntries(kept)) as Value
}
