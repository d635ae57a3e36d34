import type { PaymentReceipt } from '../records/payment'
import { defineSlice, merges, ownType } from '../slice'

interface State {
  /** What is being paid. */
  paymentReceipt?: PaymentReceipt
}

const initial: State = {}

export const PAYMENT_RECEIPT_SAVE = ownType('pay/save')

export const pay = defineSlice(initial, { [PAYMENT_RECEIPT_SAVE]: merges })
