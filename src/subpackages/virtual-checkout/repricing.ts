import { showLoading } from '@/platform/overlays/loading'
import { saveVirtualProductCheckouts } from '@/session/checkout/checkout'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import type { VirtualProductCheckout } from '@/store/records/virtualCheckout'
import { dispatch, getState } from '@/store/store'

import type { Purchase } from './purchase'

/** A checkout that shows a new quantity at the old price, while the server works out the new one. */
interface Draft {
  turn: number
  /** The latest that the server has priced. Drafts that follow each other share it. */
  priced: { turn: number; checkout: VirtualProductCheckout }
}

const drafts = new WeakMap<VirtualProductCheckout, Draft>()

export const getCheckout = () => getState().checkout.virtualProductCheckouts

let latestPricing: Promise<void> | undefined

/** Shows the quantity at once. Of several changes under way, the last one decides what stays. */
export function changeQuantity(quantity: number, price: Purchase['price']) {
  latestPricing = priceAnew(quantity, price)
  return latestPricing
}

/** The checkout with the price of the quantity that the member sees; nothing if the server has refused that. */
export async function getPricedCheckout() {
  const quantity = getCheckout()?.product.quantity
  await latestPricing
  const checkout = getCheckout()
  return checkout?.product.quantity === quantity ? checkout : undefined
}

async function priceAnew(quantity: number, price: Purchase['price']) {
  const checkout = getCheckout()
  if (!checkout) return
  const before = drafts.get(checkout) ?? { turn: 0, priced: { turn: 0, checkout } }
  const { priced } = before
  const turn = before.turn + 1
  const draft = { ...checkout, product: { ...checkout.product, quantity } }
  drafts.set(draft, { turn, priced })
  dispatch(saveVirtualProductCheckouts(draft))
  const hideLoading = showLoading({ title: '提交中' })

  try {
    const { data } = await price(quantity)
    if (turn > priced.turn) Object.assign(priced, { turn, checkout: data })
  } catch (error) {
    if (getCheckout() === draft) requestErrorHandler(error, '服务端异常')
  }

  // Meanwhile the store may have got a later draft, or the checkout of another purchase.
  if (getCheckout() === draft) dispatch(saveVirtualProductCheckouts(priced.checkout))
  hideLoading()
}
