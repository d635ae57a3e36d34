import type { ComponentType } from 'react'

import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'

/** A visitor holds no coupons, and logs in before anything is asked for. */
export const forMembers = (Page: ComponentType) =>
  function MembersPage() {
    useLoginNeeded()
    return useIsLoggedIn() ? <Page /> : null
  }
