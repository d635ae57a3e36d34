import { useState } from 'react'

import { throttle } from '@/common/pure/callLimits'
import { useLatest } from '@/platform/useLatest'

/**
 * Runs the latest `handler` at once, and drops the calls of the next `wait` milliseconds (500 unless given).
 * It is no lock: what a tap sends to the server is a `useAction`.
 *
 *     const openRules = useThrottled(() => setRulesOpen(true), 2000)
 */
export function useThrottled<Values extends unknown[]>(
  handler: (...values: Values) => unknown,
  wait?: number,
) {
  const latest = useLatest(handler)
  const [throttled] = useState(() => throttle(latest, wait))
  return throttled
}
