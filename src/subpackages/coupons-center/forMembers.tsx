import type { ComponentType } from 'react'

import { useLoginNeeded } from '@/page-shell/useLoginNeeded'

/** A visitor holds no coupons, and logs in before anything is asked for. */
export const forMembers = (Page: ComponentType) =>
  function MembersPage() {
    return useLoginNeeded() ? <Page /> : null
  }
