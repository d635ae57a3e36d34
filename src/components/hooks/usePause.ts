import { useEffect, useRef } from 'react'

import { sleep } from '@/common/pure/promises'

/** Waits, and then tells whether the component is still there to go on. */
export function usePause() {
  const isMounted = useRef(false)
  useEffect(() => {
    isMounted.current = true
    return () => {
      isMounted.current = false
    }
  }, [])
  return async (milliseconds: number) => {
    await sleep(milliseconds)
    return isMounted.current
  }
}
