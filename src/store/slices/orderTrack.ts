import { defineSlice, saves } from '../slice'

/** An order that is on its way. */
export interface OrderTrack {
  orderId: number | string
  mergePaymentId?: number | string
  orderStatus: number | null
  /** How many orders were paid together. */
  orderQuantity?: number | null
  pic?: string | null
  /** How far it is, in words. */
  storageStatusName?: string | null
  /** The latest stands last. */
  tracks?: { content: string | null }[] | null
}

interface State {
  entity: OrderTrack | null
}

const initial: State = { entity: null }

export const ORDER_TRACK_SAVE = 'orderTrack/save'

/** The latest delivery, which the member centre shows. */
export const orderTrack = defineSlice(initial, { [ORDER_TRACK_SAVE]: saves('entity') })
