import type { OrderTypeEnum } from '@/common/enums/order'

import { createSlice, saves } from '../slice'

type Id = number | string

export interface DeliveryMode {
  id: Id
  selected: boolean
  deliveryRuleId?: Id
}

/** What is bought of one merchant. */
export interface CheckoutBasket {
  id: string
  deliveryModes: DeliveryMode[]
  remark?: string
  deliveryDate?: string
  deliveryRuleId?: Id
}

export interface CheckoutCart {
  cartId: Id
  cartToken?: string
  payableAmount: number
  subsite: { id: Id }
  baskets: CheckoutBasket[]
}

/** What an order is part of: a group buying, a bargain. */
export interface CheckoutActivity {
  orderType?: OrderTypeEnum
  activityId?: Id
  joinGroupId?: Id
}

export interface CheckoutConsignee {
  id: number
  name: string
  mobile: string
  selected?: boolean
}

export interface CheckoutInvoice {
  name?: string
  email?: string
  mobile?: string
  invoiceContent?: string
  newInvoiceType?: string
  titleType?: string
  taxPayerIdentificationCode?: string
  address?: string
  phone?: string
  bank?: string
  bankAccount?: string
}

/** An order about to be made, as the back end prices it. */
export interface Checkout {
  carts: CheckoutCart[]
  consignees?: CheckoutConsignee[]
  payModes: { paymentModeType: string; selected?: boolean }[]
  coupons?: { id: Id }[]
  invoice?: CheckoutInvoice
  payableAmount: number
  /** Only an order that points can pay for in part has one. */
  pointDeductionInfo?: object
  orderType?: OrderTypeEnum
  userConsumedPoints?: number
  checkoutActivity?: CheckoutActivity
  /** The buyer of goods that pass the customs. */
  certification?: { name: string; identificationNumber: string }
}

interface State {
  entity?: Checkout
  /** What the checkout was made from, kept to price it again. */
  params?: object
  virtualProductCheckouts?: object
}

interface DeliveryChange {
  cartId: CheckoutCart['cartId']
  basketId: CheckoutBasket['id']
  delivery?: object
  deliveryModes: DeliveryMode[]
}

const initial: State = {}

export const CHECKOUT_SAVE = 'checkout/save'
export const DELIVERY_MODE_CHANGE = 'checkout/deliveryModeChange'
export const CHECKOUT_UPDATE_POINT = 'checkout/updatePoint'
export const SAVE_VIRTUAL_PRODUCT = 'checkout/saveVirtualProduct'
export const CHECKOUT_SAVE_PARAMS = 'checkout/saveParams'
export const CHECKOUT_CLEAR = 'checkout/clear'

function changeDelivery(state: State, { cartId, basketId, delivery, deliveryModes }: DeliveryChange): State {
  if (!state.entity) return state
  const carts = state.entity.carts.map((cart) => {
    if (cart.cartId !== cartId) return cart
    const baskets = cart.baskets.map((basket) =>
      basket.id === basketId ? { ...basket, ...delivery, deliveryModes } : basket,
    )
    return { ...cart, baskets }
  })
  return { ...state, entity: { ...state.entity, carts } }
}

/** The amounts of a checkout priced again for other points. Its carts come in the order of the stored ones. */
function updatePoint(state: State, priced: Checkout): State {
  if (!state.entity) return state
  const { payableAmount, pointDeductionInfo } = priced
  const carts = state.entity.carts.map((cart, position) => {
    const twin = priced.carts[position]
    return twin?.cartId === cart.cartId ? { ...cart, payableAmount: twin.payableAmount } : cart
  })
  return { ...state, entity: { ...state.entity, payableAmount, pointDeductionInfo, carts } }
}

export const checkout = createSlice(initial, {
  [CHECKOUT_SAVE]: (state, entity: Checkout) => ({ ...state, entity: { ...entity } }),
  [DELIVERY_MODE_CHANGE]: changeDelivery,
  [CHECKOUT_UPDATE_POINT]: updatePoint,
  [SAVE_VIRTUAL_PRODUCT]: saves('virtualProductCheckouts'),
  [CHECKOUT_SAVE_PARAMS]: saves('params'),
  [CHECKOUT_CLEAR]: (state) => ({ ...state, entity: undefined }),
})
