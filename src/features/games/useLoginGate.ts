import { useEffect, useRef } from 'react'

import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { routeTo } from '@/platform/navigation/appRouter'
import { usePageEvents, usePageInstance } from '@/platform/navigation/PageHost'
import { doneAfterLogin, doneAfterMemberInit, isMemberLogin } from '@/session/login/loginStatus'

const leaveForHome = () => routeTo({ url: '/pages/home/index' })

/**
 * Sends a visitor who opens the page to log in, and to the home tab when they come back as one. After that detour the
 * page is told to `reload` whenever it shows. It gives whether there is a member to load for.
 *
 *     const isMember = useLoginGate(() => activity.reload())
 *     const activity = useLoad(isMember && loadActivity)
 */
export function useLoginGate(reload?: () => unknown) {
  const page = usePageInstance()
  const cameAsVisitor = useRef(false)
  const hadMember = useRef(false)

  useEffect(() => {
    doneAfterMemberInit(() => {
      cameAsVisitor.current = !isMemberLogin()
    })
    const remember = () => {
      hadMember.current = true
    }
    doneAfterLogin(remember, leaveForHome, { router: page })
  }, [page])

  usePageEvents({
    show() {
      if (!hadMember.current) return
      if (!isMemberLogin()) leaveForHome()
      else if (cameAsVisitor.current) reload?.()
    },
  })

  return useIsLoggedIn()
}
