import { onAppBackground, untilApp } from '@/platform/appState'
import { MemberError } from '@/platform/MemberError'

import { checkOutcomeKnown, doubtAgain, type Due, isCharged, noteCharged, noteDoubt } from './charged'

/** The member was away to pay, and nothing tells whether they have. */
export class UnknownOutcome extends MemberError {}

let isPaying = false

// Whoever leaves for another payment learns from that one how the visit went.
onAppBackground(() => {
  if (!isPaying) void untilApp('foreground').then(doubtAgain)
})

/** Every payment in another app goes through here: the back end may not know yet that it has been made before. */
export async function payOnce(pay: () => Promise<void>, due: Due) {
  if (isCharged(due)) return
  checkOutcomeKnown(due)
  isPaying = true
  try {
    await pay()
  } catch (error) {
    if (error instanceof UnknownOutcome) noteDoubt(due)
    throw error
  } finally {
    isPaying = false
  }
  noteCharged(due)
}
