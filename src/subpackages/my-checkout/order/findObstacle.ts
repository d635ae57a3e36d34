import { InvoiceTitleType } from '@/common/enums/invoice'
import { CheckoutInvoiceStatus, DeliveryModeIdType, SelectDeliveryMode } from '@/common/enums/order'
import { isPhone, validateMobile } from '@/common/pure/validators'
import { selectedOf } from '@/services/checkout/checkout'
import { getPickUpPerson } from '@/session/checkout/pickUpPerson'
import type { Checkout, CheckoutBasket } from '@/store/records/checkout'

import { getBaskets, getConsignee, getDeliveryMode } from '../checkoutFacts'

function checkRecipient(checkout: Checkout) {
  if (getDeliveryMode(checkout).mode !== SelectDeliveryMode.Self)
    return getConsignee(checkout) ? undefined : '请选择收货地址'
  const { name, mobile } = getPickUpPerson(checkout) ?? {}
  if (!name && !mobile) return '请添加您的提货人信息'
  if (!name) return '提货人名字不能为空'
  if (!mobile) return '手机号不能为空'
  return isPhone(mobile) ? undefined : '手机号格式不正确'
}

function checkInvoice({ invoice }: Checkout) {
  if (invoice?.name && !validateMobile(invoice.mobile ?? '')) return '请填写正确手机号'
  const isForCompany =
    invoice?.status === CheckoutInvoiceStatus.Enable && invoice.titleType === InvoiceTitleType.Company
  return isForCompany && !invoice.taxPayerIdentificationCode ? '请填写纳税人识别码' : undefined
}

function checkDelivery({ deliveryModes, deliveryDate }: CheckoutBasket) {
  const mode = selectedOf(deliveryModes)
  if (!mode?.valid) return '请添加或重新选择配送方式'
  return mode.id !== DeliveryModeIdType.ExpressDelivery && !deliveryDate ? '请选择收货时间' : undefined
}

/** The first thing that the member must settle before ordering, as a toast. */
export function findObstacle(checkout: Checkout): { title: string; duration?: number } | undefined {
  const recipient = checkRecipient(checkout)
  if (recipient) return { title: recipient }
  const invoice = checkInvoice(checkout)
  if (invoice) return { title: invoice, duration: 3000 }
  const delivery = getBaskets(checkout).map(checkDelivery).find(Boolean)
  return delivery ? { title: delivery } : undefined
}
