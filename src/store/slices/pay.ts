import { createSlice, merges, ownType } from '../slice'

interface State {
  /** What is being paid. */
  paymentReceipt?: object
}

const initial: State = {}

export const PAYMENT_RECEIPT_SAVE = ownType('pay/save')

export const pay = createSlice(initial, { [PAYMENT_RECEIPT_SAVE]: merges })
