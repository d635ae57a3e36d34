import { useEffect } from 'react'

import { navigateBack, redirectTo } from '@/platform/navigation/router'

/** Puts another page in the place of this one, as soon as it opens. */
export function useRedirect(url: string) {
  useEffect(() => {
    // If this app has no such page, the member goes back to the page with the link.
    redirectTo({ url }).catch(() => navigateBack())
  }, [url])
}
