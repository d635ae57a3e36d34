import { defineSlice, saves } from '../slice'

interface State {
  entity: object | null
}

const initial: State = { entity: null }

export const PRODUCT_SAVE = 'product/save'

/** The products of the merchant page. */
export const merchantProduct = defineSlice(initial, { [PRODUCT_SAVE]: saves('entity') })
