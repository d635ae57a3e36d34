import { useEffect } from 'react'

import { navigateBack, redirectTo } from '@/platform/navigation/router'

/** Puts another page in the place of this one, as soon as it opens. */
export function useRedirect(url: string) {
  useEffect(() => {
    // Where this app has no such page, the member goes back to where the link was.
    redirectTo({ url }).catch(() => navigateBack())
  }, [url])
}
