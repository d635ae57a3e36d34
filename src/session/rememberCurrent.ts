import { memoizeRequest } from '@/common/pure/callLimits'
import { getState } from '@/store/store'

/**
 * Remembers the member or the mall of this moment, for whom something is being loaded. What it returns tells later
 * whether they are still the current ones: an answer for anybody else is dropped.
 */
export function rememberCurrent(...slices: ('member' | 'subsite')[]) {
  const read = () => slices.map((slice) => getState()[slice].entity?.id).join()
  const before = read()
  return () => read() === before
}

/** As `memoizeRequest`, for what a member has in a mall: another member or mall never gets the same answer. */
export function memoizeForCurrent<Result>(request: () => Promise<Result>) {
  let shared: { isCurrent: () => boolean; ask: () => Promise<Result> } | undefined
  return () => {
    if (!shared?.isCurrent())
      shared = { isCurrent: rememberCurrent('member', 'subsite'), ask: memoizeRequest(request) }
    return shared.ask()
  }
}
