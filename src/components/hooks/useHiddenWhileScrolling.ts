import { useEffect, useRef, useState } from 'react'

const QUIET = 1000

/** For the page of a browse badge, which steps aside at each scroll and comes back a second after the last. */
export function useHiddenWhileScrolling() {
  const [hidden, setHidden] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  function onScroll() {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => setHidden(false), QUIET)
    setHidden(true)
  }
  return { hidden, onScroll }
}
