import { useEffect, useRef } from 'react'

import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { navigateBackIncludeHome, routeTo } from '@/platform/navigation/appRouter'
import { usePageEvents, usePageInstance } from '@/platform/navigation/PageHost'
import { doneAfterLogin, doneAfterMemberInit, isMemberLogin } from '@/session/login/loginStatus'

interface Options {
  /** False: the page has something to show to visitors too. */
  isNeeded?: boolean
  /** Visitors leave for the home page, and not for the page before. */
  leavesForHome?: boolean
  /** Called whenever the page shows, if its member came as a visitor. */
  reload?: () => unknown
}

const leaveForHome = () => routeTo({ url: '/pages/home/index' })

/**
 * For pages that have nothing to show without a member. It gives whether there is one to load for:
 *
 *     const isMember = useLoginNeeded()
 *     const orders = useLoad(isMember && loadOrders)
 *
 * It sends a visitor who opens the page to log in, and leaves the page when they come back as a visitor. So it does for
 * a member whose session has ended on the page.
 */
export function useLoginNeeded({ isNeeded = true, leavesForHome, reload }: Options = {}) {
  const page = usePageInstance()
  const leave = leavesForHome ? leaveForHome : navigateBackIncludeHome
  const cameAsVisitor = useRef(false)
  const hadMember = useRef(false)
  useEffect(() => {
    if (!isNeeded) return
    doneAfterMemberInit(() => {
      cameAsVisitor.current = !isMemberLogin()
    })
    const remember = () => {
      hadMember.current = true
    }
    doneAfterLogin(remember, leave, { router: page })
  }, [isNeeded, leave, page])
  usePageEvents({
    show() {
      if (!hadMember.current) return
      if (!isMemberLogin()) leave()
      else if (cameAsVisitor.current) reload?.()
    },
  })
  return useIsLoggedIn()
}
