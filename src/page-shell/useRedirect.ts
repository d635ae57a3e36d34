import { useEffect } from 'react'

import { navigateBack, redirectTo } from '@/platform/navigation/router'
import { forbbidenInitWithClosestSubsite } from '@/session/mall/firstSubsite'

/** Puts another page in the place of this one, as soon as it opens. */
export function useRedirect(url: string) {
  useEffect(() => {
    // That page may be for a certain mall, and its code may come too late to say so.
    forbbidenInitWithClosestSubsite()
    // If this app has no such page, the member goes back to the page with the link.
    redirectTo({ url }).catch(() => navigateBack())
  }, [url])
}
