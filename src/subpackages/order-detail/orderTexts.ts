import Big from 'big.js'

import { InvoiceContentType, InvoiceType } from '@/common/enums/invoice'
import {
  DeliveryDateType,
  OrderAuditProcessPassedStatus,
  OrderAuditProcessStatus,
  OrderStatus,
} from '@/common/enums/order'
import { GoodsDisplayUnit, ProductPricingType } from '@/common/enums/product'
import { formatPrice } from '@/common/pure/prices'
import { isIntraCity, isPickUpBySelf } from '@/features/orders/orderRules'
import type {
  OrderDelivery,
  OrderProcessBill,
  OrderProduct,
  OrderSummary,
} from '@/services/orders/orderDetail'

import { getFirstOrder, getOrders, getSubsiteOrders, type ShownOrder } from './shownOrder'

type Amount = number | string | null | undefined

const isUnZero = (amount: Amount): amount is number | string => !!Number(amount)

export const joinTexts = (separator: string, ...texts: (string | null | undefined)[]) =>
  texts.filter(Boolean).join(separator)

export const getPointsAmountText = (amount: Amount, points?: number | null) =>
  joinTexts('+', points == null ? '' : `${points}积分`, isUnZero(amount) ? `¥${amount}` : '')

/** Nothing where the amount is not known: "¥0" would be a promise. */
export const getAmountText = (amount: Amount, points?: number | null) =>
  points ? getPointsAmountText(amount, points) : amount == null ? '' : `¥${amount}`

/** What the buttons are for, where one payment is due for several orders. */
export function getMergedPaymentText(record: ShownOrder) {
  const { length } = getOrders(record)
  if (length < 2 || record.orderStatus !== OrderStatus.ToBePaid) return ''
  const amount = getAmountText(record.payableAmount)
  return joinTexts('，', `${length}个订单需一起支付或取消`, amount && `合计${amount}`)
}

export function getQuantityText({ type, quantity, weight, displayUnit }: OrderProduct) {
  const amount = type === ProductPricingType.Weight ? weight : quantity
  if (amount == null) return ''
  if (type !== ProductPricingType.Weight) return `x${amount}`
  return displayUnit === GoodsDisplayUnit.Kg ? `x${Big(amount).div(1000).toString()}kg` : `x${amount}g`
}

export function getAuditText({ status, refundStatus, time }: NonNullable<OrderProcessBill['auditProcess']>) {
  const refund = refundStatus === OrderAuditProcessPassedStatus.Success ? '退款成功' : '退款处理中'
  return joinTexts(' ', status?.code === OrderAuditProcessStatus.Passed ? refund : status?.description, time)
}

/** When the goods are to be collected or will come. Express has no such time. */
export function getDeliveryTime(
  delivery: OrderDelivery,
): { title: string; text?: string | null } | undefined {
  const { deliveryModeId, deliveryDate, deliveryStartDate, deliveryStartTime } = delivery
  const type = delivery.deliveryDateType || DeliveryDateType.Now
  const hours = joinTexts(' ', deliveryDate, joinTexts('-', deliveryStartTime, delivery.deliveryEndTime))
  const days = joinTexts(' 至 ', deliveryStartDate, delivery.deliveryEndDate)
  if (isPickUpBySelf(deliveryModeId))
    return {
      [DeliveryDateType.Now]: { title: '请尽快提货' },
      [DeliveryDateType.AfterSpecifiedTime]: {
        title: '请在指定时间后提货',
        text: joinTexts(' ', deliveryStartDate, deliveryStartTime),
      },
      [DeliveryDateType.SpecifiedDate]: { title: '请在指定日期提货', text: deliveryDate },
      [DeliveryDateType.SpecifiedTime]: { title: '请在指定时间段提货', text: hours },
      [DeliveryDateType.WithinSpecifiedTime]: { title: '请在指定时间段内提货', text: days },
    }[type]
  const arrivals: Partial<Record<DeliveryDateType, string>> = {
    [DeliveryDateType.Now]: '请尽快送货',
    [DeliveryDateType.SpecifiedTime]: hours,
    [DeliveryDateType.WithinSpecifiedTime]: days,
  }
  return isIntraCity(deliveryModeId) && arrivals[type]
    ? { title: `预计配送时间：${arrivals[type]}` }
    : undefined
}

export function getInvoiceText({
  newInvoiceType,
  needInvoice,
  invoiceTitle,
  invoiceContent,
  invoiceId,
}: OrderSummary) {
  if (newInvoiceType !== InvoiceType.Normal) return needInvoice ? invoiceTitle : '无需发票'
  if (!invoiceId && !invoiceTitle) return '不支持开票'
  const content = invoiceContent === InvoiceContentType.ProductCategory ? '商品类别' : '商品明细'
  return needInvoice ? `电子（${content}-${invoiceTitle ?? ''}）` : '无需发票'
}

/** The rows of the bill that lead to what was paid. */
export function getAmountRows(order: OrderSummary, isPointsOrder: boolean) {
  const deductions: [label: string, amount: Amount, format?: typeof formatPrice][] = [
    ['运费优惠', order.freightFeeDiscount],
    ['优惠券', order.cardPaymentValue],
    ['积分抵扣', isPointsOrder ? 0 : order.pointPaymentAmount],
    ['会员卡折扣', order.memberCardDiscountAmount, formatPrice],
    ['储值余额', order.balanceAmount, formatPrice],
    ['差价金额', order.totalPriceDifference],
  ]
  return [
    {
      label: '商品金额',
      value: getAmountText(order.productAmount, isPointsOrder ? order.pointPaymentValue : 0),
    },
    { label: '运费', value: getAmountText(order.freightFee) },
    { label: '优惠金额', value: order.goodsDiscountAmount == null ? '' : `-¥${order.goodsDiscountAmount}` },
    ...deductions
      .filter(([, amount]) => isUnZero(amount))
      .map(([label, amount, format = String]) => ({ label, value: `-¥${format(amount ?? 0)}` })),
  ]
}

/** What the customer service's chat shows of the order. Its keys are the chat's own. */
export function getOrderCard(record: ShownOrder) {
  if (!record.products && !record.subsiteOrders) return {}
  const numbers = getSubsiteOrders(record)[0]?.orders.map(({ orderNumber }) => orderNumber) ?? []
  return {
    title: '咨询订单',
    img: getFirstOrder(record)?.products?.[0]?.pic ?? '',
    sub_title: `共${record.productNum ?? 0}件商品，合计${getAmountText(record.payableAmount)}`,
    other_title_one: numbers.length ? `订单号：${numbers.join(',')}` : '',
    other_title_two: `创建时间：${record.orderCreateTime ?? ''}`,
  }
}
