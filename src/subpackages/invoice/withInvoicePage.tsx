import type { ComponentType } from 'react'

import { Disabled } from '@/page-shell/disabled'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { withBasicPage } from '@/page-shell/withBasicPage'

/** The frame of the pages that show a member's own paperwork: each scrolls by itself, and none is shared. */
export function withInvoicePage(Page: ComponentType) {
  function MemberPage() {
    return useLoginNeeded() && <Page />
  }
  return withBasicPage([Disabled.Share])(MemberPage)
}
