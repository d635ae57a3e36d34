import { InvoiceTitleType } from '@/common/enums/invoice'
import { OrderTypeEnum, SelectDeliveryMode } from '@/common/enums/order'
import type { Checkout } from '@/store/records/checkout'

import { client } from '../client'
import { postOrders } from '../orders/order'
import { backEndAnswers } from '../testing/backEnd'
import { postCheckout, postCheckoutBuyNow, putCheckout } from './checkout'
import { checkoutInvoiceToRequestOrderInvoice } from './orderRequest'

const checkout: Checkout = {
  carts: [
    {
      cartId: 'c1',
      cartToken: 'token',
      payableAmount: 80,
      subsite: { id: 3 },
      baskets: [
        {
          id: '12',
          remark: '轻放',
          deliveryDate: '尽快送达',
          deliveryRuleId: 1,
          deliveryModes: [
            { id: 1001, selected: false },
            { id: 1002, selected: true, deliveryRuleId: 9 },
          ],
        },
      ],
    },
  ],
  payModes: [{ paymentModeType: 'ONLINE', selected: true }],
  payableAmount: 80,
}

const priced = { carts: [{ cartId: 'c1', baskets: [{ id: 12 }] }] }

test('a priced checkout has texts for the ids of its baskets, and lists where the server has none', async () => {
  backEndAnswers({ carts: [{ cartId: 'c1', baskets: [{ id: 12, deliveryModes: null }] }], payModes: null })
  const { data } = await postCheckout()
  expect(data).toMatchObject({ carts: [{ baskets: [{ id: '12', deliveryModes: [] }] }], payModes: [] })
})

test.each([
  [undefined, true],
  [OrderTypeEnum.GroupBuying, true],
  [OrderTypeEnum.Bargain, false],
])('a checkout of type %s follows the new point rule: %s', async (orderType, expected) => {
  const calls = backEndAnswers(priced)
  await postCheckout(orderType && { checkoutActivity: { orderType } })
  expect(calls[0]?.body).toMatchObject({ enable_new_point_rule: expected })
})

test('a checkout waits for a purchase that is on its way, and for one that hangs only a while', async () => {
  jest.useFakeTimers()
  const calls = backEndAnswers(priced)
  const { adapter } = client.defaults
  client.defaults.adapter = () => new Promise(() => {})
  void postCheckoutBuyNow({ goodsId: 5, quantity: 1 })
  await jest.advanceTimersByTimeAsync(0)
  client.defaults.adapter = adapter
  void postCheckout()
  await jest.advanceTimersByTimeAsync(4000)
  expect(calls).toEqual([])
  await jest.advanceTimersByTimeAsync(1000)
  expect(calls).toMatchObject([{ line: 'POST /api/v5/checkout' }])
  jest.useRealTimers()
})

test('a checkout is priced again by what is selected in it, and by what is laid over that', async () => {
  const calls = backEndAnswers(priced)
  await putCheckout(checkout)
  await putCheckout(checkout, { consigneeId: 5 })
  await putCheckout({ consigneeId: 6 })
  const request = {
    carts: [{ cart_id: 'c1', baskets: [{ basket_id: 12, delivery_id: 1002 }] }],
    consignee_id: 0,
    payment_id: 'ONLINE',
    enable_new_point_rule: true,
    coupon_ids: [],
  }
  expect(calls.map(({ body }) => body)).toEqual([
    request,
    { ...request, consignee_id: 5 },
    { consignee_id: 6 },
  ])
})

test('an order to collect names who collects it, and its baskets how they are delivered', async () => {
  const calls = backEndAnswers({})
  const certification = { name: '林夏', identificationNumber: '1' }
  await postOrders(
    { ...checkout, certification },
    { id: 0, name: '', mobile: '138' },
    SelectDeliveryMode.Self,
  )
  expect(calls[0]?.body).toMatchObject({
    carts: [
      {
        baskets: [{ basket_id: 12, remark: '轻放', delivery_mode_id: 1002, delivery_rule_id: 9 }],
        order_address: {
          consignee_id: 0,
          consignee_name: ' ',
          consignee_mobile: '138',
          buyer_name: '林夏',
          identification_number: '1',
        },
        subsite_id: 3,
      },
    ],
    invoice: { status: 0, type: 1 },
    payment_mode_type: 'ONLINE',
  })
  expect(JSON.stringify(calls[0]?.body)).not.toContain('尽快送达')
})

test.each([
  [InvoiceTitleType.Personal, { taxPayerIdentificationCode: '', bank: '', type: 0, status: 1 }],
  [InvoiceTitleType.Company, { taxPayerIdentificationCode: '9133', bank: '工行', type: 1, status: 1 }],
])('an invoice of type %s', (titleType, expected) => {
  const invoice = { name: '林夏', titleType, taxPayerIdentificationCode: '9133', bank: '工行' }
  expect(checkoutInvoiceToRequestOrderInvoice(invoice)).toMatchObject(expected)
})
