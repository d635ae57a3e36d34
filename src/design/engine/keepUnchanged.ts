const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null

/**
 * The next value, with the objects of the one before wherever they are equal: whoever compares objects finds what has
 * changed, and nothing else. Equal values give the one before. Neither is written into.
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
