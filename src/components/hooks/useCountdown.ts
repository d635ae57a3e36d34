import { useEffect, useRef, useState } from 'react'

const SECOND = 1000

/**
 * Counts down by the clock, so that it is still right after the phone has slept. `left` is missing until the first
 * second has passed after a start, and 0 at the end. A start begins anew, whatever still runs.
 */
export function useCountdown(seconds: number) {
  const [left, setLeft] = useState<number>()
  const timer = useRef<ReturnType<typeof setInterval>>(undefined)
  const stop = () => clearInterval(timer.current)
  useEffect(() => stop, [])

  function start() {
    stop()
    const end = Date.now() + seconds * SECOND
    timer.current = setInterval(() => {
      const untilEnd = Math.round((end - Date.now()) / SECOND)
      // More is left only where the phone's clock has been put back.
      const rest = untilEnd > seconds ? 0 : Math.max(untilEnd, 0)
      setLeft(rest)
      if (rest === 0) stop()
    }, SECOND)
  }

  function reset() {
    stop()
    setLeft(undefined)
  }
  return { left, start, reset }
}
