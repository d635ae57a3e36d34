import { MemberError } from '@/platform/MemberError'
import { getCurrentPageKey } from '@/platform/navigation/navigation'
import { untilNoNetworkPageCloses } from '@/services/request/noNetworkPage'
import { rememberCurrent } from '@/session/rememberCurrent'

/**
 * Remembers who is about to pay, and on which page. What it returns is called when all is known that the payment needs,
 * and ends it where the session has ended meanwhile, or a notification has led to another page, which asks for no money.
 */
export function rememberPayer() {
  const isSameMember = rememberCurrent('member')
  const page = getCurrentPageKey()
  return async () => {
    // Another call may have found no network, and the member has to see what is paid.
    await untilNoNetworkPageCloses()
    if (!isSameMember() || getCurrentPageKey() !== page) throw new MemberError()
  }
}
