import { useEffect } from 'react'

import { usePageInstance } from '@/platform/navigation/PageHost'
import { captureException } from '@/services/errorReporter'
import { forbbidenInitWithClosestSubsite } from '@/session/mall/firstSubsite'
import { changeSubsiteByRouterId } from '@/session/mall/requestedSubsite'
import { useStore } from '@/store/store'

/**
 * Changes to the mall that the page's address names, once the page has shown for a moment. The pages below stay in
 * theirs, and so does the member who goes back to them.
 */
export function useNamedSubsite(subsiteId?: string, delay = 500) {
  const { key } = usePageInstance()
  // The mall of the last start may stand in for the list, which the start goes on asking for.
  const isListKnown = useStore((state) => state.subsite.entities.length > 0)
  useEffect(() => {
    if (!subsiteId) return
    forbbidenInitWithClosestSubsite()
    if (!isListKnown) return
    changeSubsiteByRouterId(String(Number(subsiteId)), delay, key).catch((error) =>
      captureException(error ?? new Error(`There is no mall ${subsiteId}`)),
    )
  }, [subsiteId, delay, key, isListKnown])
}
