import { defineSlice, saves } from '../slice'

interface State {
  entity: object | null
}

const initial: State = { entity: null }

export const COUPON_SAVE = 'coupon/save'

/** The coupon that topic pages share. */
export const coupons = defineSlice(initial, { [COUPON_SAVE]: saves('entity') })
