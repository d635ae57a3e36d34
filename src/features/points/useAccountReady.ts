import { useEffect } from 'react'

import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { captureException } from '@/services/errorReporter'
import { forbbidenInitWithClosestSubsite } from '@/session/mall/firstSubsite'
import { changeSubsiteByRouterId } from '@/session/mall/requestedSubsite'
import { useStore } from '@/store/store'

const SWITCH_DELAY = 500

/** Whether a page may load an account: a member is there, and the mall that its address names has become current. */
export function useAccountReady() {
  const { subsiteId } = usePageQuery()
  const current = useStore((state) => state.subsite.entity?.id)
  const isLoggedIn = useLoginNeeded()

  useEffect(() => {
    forbbidenInitWithClosestSubsite()
    if (!subsiteId) return
    changeSubsiteByRouterId(String(Number(subsiteId)), SWITCH_DELAY).catch(
      (error) => error && captureException(error),
    )
  }, [subsiteId])

  return isLoggedIn && (!subsiteId || Number(subsiteId) === current)
}
