import { useEffect, useState } from 'react'

import { throttle } from '@/common/pure/callLimits'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoad, type Work } from '@/components/hooks/useLoad'
import { captureException } from '@/services/errorReporter'

/** What a till can read from the member's phone. */
export interface MemberCodes {
  code: string
  barCode?: string
}

/** The codes of the current member in the current mall. Each good load starts the `period` to the next one. */
export function useMemberCodes(load: Work<MemberCodes>, period: number) {
  const isLoggedIn = useIsLoggedIn()
  const { data: codes, reload } = useLoad(isLoggedIn && load, [], captureException)
  const [refresh] = useState(() => throttle(reload, 3000))

  useEffect(() => {
    if (!codes) return
    const timer = setTimeout(reload, period)
    return () => clearTimeout(timer)
  }, [codes, period, reload])

  return {
    codes,
    reload,
    /** For the member's own taps. */
    refresh,
  }
}
