import { useEffect } from 'react'

import { checkLoginByTenant } from '@/app/session/loginPage'
import { doneAfterMemberInit } from '@/app/session/loginStatus'

/** Sends a visitor who opens the page to log in. Whoever logs out on it is on the way elsewhere. */
export function useLoginNeeded(isNeeded = true) {
  useEffect(() => {
    if (isNeeded) doneAfterMemberInit(checkLoginByTenant)
  }, [isNeeded])
}
