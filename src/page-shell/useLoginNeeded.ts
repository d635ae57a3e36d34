import { useEffect } from 'react'

import { doneAfterLogin } from '@/app/session/loginStatus'
import { navigateBackIncludeHome } from '@/platform/appRouter'
import { usePageInstance } from '@/platform/PageHost'

/**
 * For pages that have nothing to show without a member: sends a visitor who opens one to log in, and leaves the page
 * when they come back as a visitor. Whoever logs out on it is on the way elsewhere.
 */
export function useLoginNeeded(isNeeded = true) {
  const page = usePageInstance()
  useEffect(() => {
    if (isNeeded) doneAfterLogin(() => undefined, navigateBackIncludeHome, { router: page })
  }, [isNeeded, page])
}
