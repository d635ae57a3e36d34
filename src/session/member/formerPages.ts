import { closeCoveredPages, getCurrentPages } from '@/platform/navigation/router'

let former: { memberId: number; pageKeys: string[] } | undefined

/** A session that runs out leaves its pages below the login, with whatever the member had typed or opened there. */
export function rememberPagesOf(memberId: number) {
  former = { memberId, pageKeys: getCurrentPages().map(({ key }) => key) }
}

/** The same member goes on where they were. Anybody else never sees those pages. */
export function closeFormerPagesFor(memberId: number) {
  if (former && former.memberId !== memberId) closeCoveredPages(former.pageKeys)
  former = undefined
}
