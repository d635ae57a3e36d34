import { useEffect, useRef } from 'react'

import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { usePageEvents, usePageInstance } from '@/platform/navigation/PageHost'
import { doneAfterLogin, isMemberLogin } from '@/session/login/loginStatus'

/**
 * For pages that have nothing to show without a member: sends a visitor who opens one to log in, and leaves the page
 * when they come back as a visitor. So it does for a member whose session has ended on the page.
 */
export function useLoginNeeded(isNeeded = true) {
  const page = usePageInstance()
  const hadMember = useRef(false)
  useEffect(() => {
    if (!isNeeded) return
    const remember = () => {
      hadMember.current = true
    }
    doneAfterLogin(remember, navigateBackIncludeHome, { router: page })
  }, [isNeeded, page])
  usePageEvents({
    show() {
      if (hadMember.current && !isMemberLogin()) navigateBackIncludeHome()
    },
  })
}
