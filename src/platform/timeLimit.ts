/** The phone's own limit is longer by this much. */
const HEADWAY = 5000

/**
 * Ends a request that takes too long, before the phone does: Android tells of its own limit as of a missing network.
 *
 *     const limit = limitTime(30_000, () => request.abort())
 *     request.timeout = limit.ofSystem
 */
export function limitTime(limit: number, stop: () => void) {
  const end = Date.now() + limit
  let stopped = false
  const timer = setTimeout(() => {
    stopped = true
    stop()
  }, limit)
  return {
    ofSystem: limit + HEADWAY,
    /** Whether a request that fails now has taken too long. In the background no timer runs on Android. */
    isOver: () => stopped || Date.now() >= end,
    clear: () => clearTimeout(timer),
  }
}
