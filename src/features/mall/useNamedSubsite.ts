import { useEffect } from 'react'

import { usePageInstance } from '@/platform/navigation/PageHost'
import { captureException } from '@/services/errorReporter'
import { forbbidenInitWithClosestSubsite } from '@/session/mall/firstSubsite'
import { changeSubsiteByRouterId } from '@/session/mall/requestedSubsite'

/**
 * Changes to the mall that the page's address names, once the page has shown for a moment. The pages below stay in
 * theirs, and so does the member who goes back to them.
 */
export function useNamedSubsite(subsiteId?: string, delay = 500) {
  const { key } = usePageInstance()
  useEffect(() => {
    if (!subsiteId) return
    forbbidenInitWithClosestSubsite()
    changeSubsiteByRouterId(String(Number(subsiteId)), delay, key).catch((error) =>
      captureException(error ?? new Error(`There is no mall ${subsiteId}`)),
    )
  }, [subsiteId, delay, key])
}
