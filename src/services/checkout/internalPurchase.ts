import { OrderTypeEnum } from '@/common/enums/order'

import { type Answer, get, type Id, post, put } from '../client'
import { selectedOf } from './checkout'
import { type InternalPurchaseCheckout, transformInternalCheckout } from './internalPurchaseCheckout'

export interface InternalPurchaseCheckoutChange {
  activityId: Id
  /** 0 when no address is chosen. */
  consigneeId: Id
  type: OrderTypeEnum.InternalPurchase
  /** The chosen delivery of each basket, under the basket's id. */
  cart?: Record<string, { basketId: Id; deliveryId?: Id }>
}

export const getInternalPurchaseCartsCount = (query?: object): Answer<number> =>
  get('/NUBRA-CART/front/internal_purchase_carts/mine/count', query)

/** Prices the checkout again. */
export const putInternalPurchaseCheckout = (
  change: InternalPurchaseCheckoutChange,
): Answer<InternalPurchaseCheckout> => put('/api/v1/checkout', change).then(transformInternalCheckout)

export function postInternalPurchaseOrder(checkout: InternalPurchaseCheckout, activityId: Id): Answer {
  const consignee = selectedOf(checkout.consignees)
  const baskets = checkout.carts[0]?.baskets ?? []
  return post('/api/v1/orders', {
    activityId,
    invoice: { ...checkout.invoice, title: checkout.invoice.name },
    consigneeId: consignee?.id,
    consigneeName: consignee?.name,
    consigneeMobile: consignee?.mobile,
    payableAmount: checkout.payableAmount,
    paymentModeType: selectedOf(checkout.payModes)?.paymentModeType,
    type: OrderTypeEnum.InternalPurchase,
    cart: Object.fromEntries(baskets.map((basket) => [basket.id, { ...basket, basketId: basket.id }])),
  })
}
