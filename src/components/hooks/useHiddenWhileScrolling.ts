import { useEffect, useRef, useState } from 'react'

const QUIET = 1000

/** For the page of a browse badge, which hides while the member scrolls and comes back a second later. */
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
