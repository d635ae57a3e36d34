import { asyncGate } from '@/common/pure/asyncGate'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import type { Checkout, CheckoutConsignee, CheckoutInvoice } from '@/store/records/checkout'

import { rememberCurrent } from '../rememberCurrent'
import { requestErrorHandler } from '../requestErrorHandler'
import { templateCheckout, withNewerRemarks } from './checkoutChanges'
import { getTypedPickUpPerson, withPickUpPerson } from './pickUpPerson'

interface Pricing {
  priced: Checkout
  pickUpPerson?: CheckoutConsignee
  /** Takes the place of whatever invoice the member had. */
  invoice?: CheckoutInvoice
}

export interface Repricing {
  /** The stored record; none once the checkout has been left. */
  read: () => Checkout | undefined
  /** Why the record takes no such change, in words for the member. */
  refuse?: (record: Checkout) => string | undefined
  change?: (record: Checkout) => Checkout
  price: (changed: Checkout) => Promise<Pricing>
  /** Gets the new record, and the one that it replaces. */
  save: (repriced: Checkout, held: Checkout) => void
  title?: string
  /** For a failure of which the server says nothing. */
  fallback?: string
}

/** The member may go on typing while the server prices: what is stored `now` counts, not what was sent. */
function merge({ priced, pickUpPerson, invoice }: Pricing, sent: Checkout, now: Checkout) {
  const merged = withNewerRemarks(templateCheckout(now)(priced), sent, now)
  const typed = getTypedPickUpPerson(now)
  const isNewlyTyped = JSON.stringify(typed) !== JSON.stringify(getTypedPickUpPerson(sent))
  return withPickUpPerson(
    { ...merged, invoice: invoice ?? merged.invoice },
    isNewlyTyped ? typed : pickUpPerson,
  )
}

/**
 * Has a checkout priced again for a change, and tells whether the change was stored. Re-pricings run in turn, each
 * from the record that the last one left. One that fails leaves the record as it was, so every choice has its price.
 */
export function reprice({
  read,
  refuse,
  change = (record) => record,
  price,
  save,
  title = '加载中',
  fallback,
}: Repricing) {
  const isCurrent = rememberCurrent('member')
  const readCurrent = () => (isCurrent() ? read() : undefined)

  return asyncGate.asyncWait(async () => {
    const record = readCurrent()
    if (!record) return false
    const refusal = refuse?.(record)
    if (refusal) {
      showToast({ title: refusal })
      return false
    }
    try {
      const sent = change(record)
      const pricing = await showLoadingWhile({ title, mask: true }, () => price(sent))
      const held = readCurrent()
      if (held) save(merge(pricing, sent, change(held)), held)
      return !!held
    } catch (error) {
      requestErrorHandler(error, fallback)
      return false
    }
  }, reprice)
}

/** An order waits for this, or it would carry amounts that are about to change. */
export const waitForRepricing = () => asyncGate.idle(reprice)
