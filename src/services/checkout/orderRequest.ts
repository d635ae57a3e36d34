import { InvoiceTitleType } from '@/common/enums/invoice'
import { SelectDeliveryMode } from '@/common/enums/order'
import type {
  Checkout,
  CheckoutBasket,
  CheckoutCart,
  CheckoutConsignee,
  CheckoutInvoice,
} from '@/store/records/checkout'

import type { Id } from '../client'
import { isNewPointRuleEnabled, selectedOf } from './checkout'

/** Who collects an order at the shop. */
export type PickUpContact = Pick<CheckoutConsignee, 'id' | 'name' | 'mobile'>

/** A checkout with what the member has settled on top of it. */
export interface SettledCheckout extends Checkout {
  couponIds?: Id[]
  payToken?: string
}

/** Stands for the date of a delivery that offers none. The order does not send it. */
export const AS_SOON_AS_POSSIBLE = '尽快送达'

export const checkoutBasketToRequestOrderBasket = ({
  id,
  deliveryModes,
  deliveryDate,
  ...basket
}: CheckoutBasket) => {
  const mode = selectedOf(deliveryModes)
  return {
    ...basket,
    basketId: Number(id),
    deliveryModeId: mode?.id,
    deliveryRuleId: mode?.deliveryRuleId,
    deliveryDate: deliveryDate === AS_SOON_AS_POSSIBLE ? undefined : deliveryDate,
  }
}

/** The back end takes no empty name for a pick-up. */
const toOrderAddress = ({ id, name, mobile }: Partial<PickUpContact> = {}, isPickUp: boolean) => ({
  consigneeId: id,
  consigneeMobile: mobile,
  consigneeName: isPickUp ? name || ' ' : name,
})

export const checkoutCartToRequestOrderCart = (
  { baskets, cartId, cartToken, payableAmount, subsite }: CheckoutCart,
  consignee: CheckoutConsignee | undefined,
  pickUpContact: PickUpContact | undefined,
  deliveryMode: SelectDeliveryMode,
  certification?: Checkout['certification'],
) => {
  const isPickUp = deliveryMode === SelectDeliveryMode.Self
  const buyer = certification && {
    identificationNumber: certification.identificationNumber,
    buyerName: certification.name,
  }
  return {
    baskets: baskets.map(checkoutBasketToRequestOrderBasket),
    cartId,
    cartToken,
    payableAmount,
    orderAddress: { ...toOrderAddress(isPickUp ? pickUpContact : consignee, isPickUp), ...buyer },
    subsiteId: subsite?.id,
  }
}

/** An invoice without a name is not wanted. */
export const checkoutInvoiceToRequestOrderInvoice = (invoice: CheckoutInvoice = {}) => {
  const isPersonal = invoice.titleType === InvoiceTitleType.Personal
  const ofCompany = (value?: string | null) => (isPersonal ? '' : value)
  return {
    title: invoice.name,
    email: invoice.email,
    invoiceContent: invoice.invoiceContent,
    newInvoiceType: invoice.newInvoiceType,
    mobile: invoice.mobile,
    titleType: invoice.titleType,
    taxPayerIdentificationCode: ofCompany(invoice.taxPayerIdentificationCode),
    address: ofCompany(invoice.address),
    phone: ofCompany(invoice.phone),
    bank: ofCompany(invoice.bank),
    bankAccount: ofCompany(invoice.bankAccount),
    status: invoice.name ? 1 : 0,
    type: isPersonal ? 0 : 1,
  }
}

export const checkoutToRequestOrder = (
  checkout: SettledCheckout,
  pickUpContact: PickUpContact | undefined,
  deliveryMode: SelectDeliveryMode,
) => ({
  carts: checkout.carts.map((cart) =>
    checkoutCartToRequestOrderCart(
      cart,
      selectedOf(checkout.consignees),
      pickUpContact,
      deliveryMode,
      checkout.certification,
    ),
  ),
  invoice: checkoutInvoiceToRequestOrderInvoice(checkout.invoice ?? undefined),
  payableAmount: checkout.payableAmount,
  paymentModeType: selectedOf(checkout.payModes)?.paymentModeType,
  enableNewPointRule: isNewPointRuleEnabled(checkout.orderType),
  userConsumedPoints: checkout.userConsumedPoints,
  orderActivity: checkout.checkoutActivity,
  payPasswordToken: checkout.payToken,
  couponIds: checkout.couponIds,
})
