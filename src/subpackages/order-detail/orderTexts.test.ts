import { InvoiceContentType, InvoiceType } from '@/common/enums/invoice'
import { DeliveryDateType, OrderStatus } from '@/common/enums/order'

import { getAmountRows, getDeliveryTime, getInvoiceText, getMergedPaymentText } from './orderTexts'
import type { ShownOrder } from './shownOrder'

const order = { orderStatus: OrderStatus.Paid, orderAmount: 5, payableAmount: '5.00' }

test.each([
  [1002, null, { title: '请尽快提货' }],
  [1005, DeliveryDateType.SpecifiedTime, { title: '请在指定时间段提货', text: '3-5 14:00-16:00' }],
  [1002, DeliveryDateType.AfterSpecifiedTime, { title: '请在指定时间后提货', text: '3-6 14:00' }],
  ['1004', DeliveryDateType.WithinSpecifiedTime, { title: '预计配送时间：3-6 至 3-7' }],
  [1004, DeliveryDateType.SpecifiedDate, undefined],
  [1001, DeliveryDateType.Now, undefined],
])('the time of delivery mode %p, %p', (deliveryModeId, deliveryDateType, time) => {
  const days = { deliveryDate: '3-5', deliveryStartDate: '3-6', deliveryEndDate: '3-7' }
  const hours = { deliveryStartTime: '14:00', deliveryEndTime: '16:00' }
  expect(getDeliveryTime({ deliveryModeId, deliveryDateType, ...days, ...hours })).toEqual(time)
})

test.each([
  [{ needInvoice: true }, '不支持开票'],
  [{ invoiceId: 3 }, '无需发票'],
  [
    { needInvoice: true, invoiceTitle: '林', invoiceContent: InvoiceContentType.ProductCategory },
    '电子（商品类别-林）',
  ],
  [{ needInvoice: true, invoiceTitle: '林', newInvoiceType: InvoiceType.Paper }, '林'],
])('the invoice %p', (invoice, text) => {
  expect(getInvoiceText({ ...order, newInvoiceType: InvoiceType.Normal, ...invoice })).toBe(text)
})

test.each([
  [[15, 16], '2个订单需一起支付或取消，合计¥5.00'],
  // The other one has lapsed.
  [[15], ''],
])('of the orders %p that one payment is due for, the page says %p', (ids, text) => {
  const subsiteOrders = ids.map((id) => ({ orders: [{ id }] }))
  const record = { ...order, orderStatus: OrderStatus.ToBePaid, subsiteOrders }
  expect(getMergedPaymentText(record as unknown as ShownOrder)).toBe(text)
})

test('the bill leaves out what is zero, and counts points as a price or as a discount, never as both', () => {
  const bill = {
    ...order,
    productAmount: 5,
    freightFee: 0,
    goodsDiscountAmount: 0,
    pointPaymentValue: 200,
    pointPaymentAmount: '2.00',
    cardPaymentValue: '0.00',
    balanceAmount: 1.239,
  }
  const rows = (isPointsOrder: boolean) =>
    getAmountRows(bill, isPointsOrder).map(({ label, value }) => label + value)
  expect(rows(true)).toEqual(['商品金额200积分+¥5', '运费¥0', '优惠金额-¥0', '储值余额-¥1.23'])
  expect(rows(false)).toEqual(['商品金额¥5', '运费¥0', '优惠金额-¥0', '积分抵扣-¥2.00', '储值余额-¥1.23'])
})
