import { OrderTypeEnum } from '@/common/enums/order'
import { selectedOf } from '@/services/checkout/checkout'
import {
  getInternalPurchaseCartsCount,
  putInternalPurchaseCheckout,
} from '@/services/checkout/internalPurchase'
import type { Id } from '@/services/client'
import type { Checkout, CheckoutInvoice, DeliveryChoice, DeliveryMode } from '@/store/records/checkout'
import { INTERNAL_PURCASE_CART_COUNT, INTERNAL_PURCHASE_CHECKOUT_SAVE } from '@/store/slices/internalPurchase'
import type { Action, Deferred } from '@/store/store'

import { rememberCurrent } from '../rememberCurrent'
import { withDelivery, withRemark } from './checkoutChanges'
import { findPickUpPerson } from './pickUpPerson'
import { reprice, type Repricing } from './reprice'

const type = OrderTypeEnum.InternalPurchase

/** A failure reaches the caller. */
export const getInternalPurchaseCartCount =
  (query?: object): Deferred<Promise<void>> =>
  async (dispatch) => {
    const isCurrent = rememberCurrent('member')
    const { data } = await getInternalPurchaseCartsCount(query)
    if (isCurrent()) dispatch({ type: INTERNAL_PURCASE_CART_COUNT, payload: data })
  }

export const saveInternalPurchaseCheckout = (payload: Checkout): Action => ({
  type: INTERNAL_PURCHASE_CHECKOUT_SAVE,
  payload,
})

const repriceInternalPurchase =
  (steps: Pick<Repricing, 'refuse' | 'change' | 'price'>): Deferred<Promise<boolean>> =>
  (dispatch, getState) =>
    reprice({
      ...steps,
      read: () => getState().internalPurchase.checkout,
      save: (repriced) => dispatch(saveInternalPurchaseCheckout(repriced)),
    })

export function updateInternalPurchaseDeliveryMode(
  cartId: Id,
  basketId: string,
  deliveryModes: DeliveryMode[],
  delivery: DeliveryChoice | null | undefined,
  activityId: Id,
) {
  const mode = selectedOf(deliveryModes)
  return repriceInternalPurchase({
    refuse: () => (mode ? undefined : '请选择配送方式'),
    change: (record) => withDelivery(record, { cartId, basketId, deliveryModes, delivery }),
    async price(changed) {
      const deliveries = (changed.carts[0]?.baskets ?? []).map(({ id, deliveryModeId }) => ({
        basketId: id,
        deliveryId: id === basketId ? mode?.id : (deliveryModeId ?? undefined),
      }))
      const cart = Object.fromEntries(deliveries.map((entry) => [entry.basketId, entry]))
      const consigneeId = selectedOf(changed.consignees)?.id ?? 0
      const [{ data }, pickUpPerson] = await Promise.all([
        putInternalPurchaseCheckout({ activityId, consigneeId, type, cart }),
        findPickUpPerson(changed, deliveryModes),
      ])
      return { priced: data, pickUpPerson }
    },
  })
}

export const updateInternalPurchaseConsignees = (consigneeId: number, activityId: Id) =>
  repriceInternalPurchase({
    price: async () => ({
      priced: (await putInternalPurchaseCheckout({ activityId, consigneeId, type })).data,
    }),
  })

/** For what changes no price, and only travels with the order. */
const note =
  (change: (record: Checkout) => Checkout): Deferred =>
  (dispatch, getState) => {
    const record = getState().internalPurchase.checkout
    if (record) dispatch(saveInternalPurchaseCheckout(change(record)))
  }

export const updateInternapPurchaseRemark = (cartId: Id, basketId: string, remark: string) =>
  note((record) => withRemark(record, { cartId, basketId }, remark))

export const updateInternalPurchaseInvoice = (invoice: CheckoutInvoice) =>
  note((record) => ({ ...record, invoice }))
