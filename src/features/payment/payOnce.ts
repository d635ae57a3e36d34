import { MemberError } from '@/platform/MemberError'

import { checkOutcomeKnown, type Due, isCharged, noteCharged, noteDoubt } from './charged'

/** The member was to pay in another app, and nothing tells whether they have. */
export class UnknownOutcome extends MemberError {}

/** Every payment in another app goes through here: the back end may not know yet that it has been made before. */
export async function payOnce(pay: () => Promise<void>, due: Due) {
  if (isCharged(due)) return
  checkOutcomeKnown(due)
  try {
    await pay()
  } catch (error) {
    if (error instanceof UnknownOutcome) noteDoubt(due)
    throw error
  }
  noteCharged(due)
}
