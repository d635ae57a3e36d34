import type { Context } from 'hono'

import { timeText } from '../clock'
import { subsites } from '../mall/subsite'
import { memberOf } from '../member/members'
import { merchantById } from '../merchants/records/merchants'
import { type Domain, onTheWire, paged, refuse } from '../wire'
import { goodsAmountOf, type Order, type OrderStatus, payableOf } from './records/order'
import { awaitsReview, orderOf, ordersOf } from './records/orders'

const statusNumbers: Record<OrderStatus, number> = {
  unpaid: 1,
  paid: 2,
  shipped: 3,
  received: 4,
  cancelled: 5,
}

/** The tabs of the order list: the number that the list asks by, and the state that the member centre counts by. */
const tabs: { type: number; state: string; holds: (order: Order) => boolean }[] = [
  { type: 1, state: 'CREATE', holds: ({ status }) => status === 'unpaid' },
  { type: 2, state: 'PAYMENT', holds: ({ status }) => status === 'paid' },
  { type: 3, state: 'STOCKOUT', holds: ({ status }) => status === 'shipped' },
  { type: 4, state: 'RECEIVE', holds: awaitsReview },
]

/** How many orders of a kind a member has in a state. Each subject with orders of its own adds its kind. */
export const orderCounters: Record<string, (memberId: number, state: string) => number> = {
  ORDER: (memberId, state) =>
    ordersOf(memberId).filter((each) => tabs.find((tab) => tab.state === state)?.holds(each)).length,
}

const namedOrder = (context: Context) => orderOf(memberOf(context).id, context.req.param('id'))

const describeOrder = (order: Order) =>
  onTheWire({
    id: order.id,
    memberId: order.memberId,
    orderStatus: statusNumbers[order.status],
    orderType: order.type,
    subsiteId: order.subsiteId,
    subsiteName: subsites.find(({ id }) => id === order.subsiteId)?.subsite_name,
    merchantId: order.merchantId,
    merchantName: merchantById(order.merchantId).name,
    mergePaymentId: order.receipt.id,
    orderQuantity: order.receipt.orders.length,
    orderAmount: payableOf(order),
    payableAmount: payableOf(order),
    productAmount: goodsAmountOf(order),
    products: order.lines.map(({ goods, quantity, price }) => ({
      goodsId: goods.id,
      name: goods.product.name,
      pic: goods.picture,
      quantity,
      price: price.value,
    })),
  })

export const order: Domain = (mall) => {
  mall.get('/api/v3/orders/mine', (context) => {
    const tab = tabs.find(({ type }) => type === Number(context.req.query('type')))
    const wanted = ordersOf(memberOf(context).id).filter((each) => tab?.holds(each) ?? true)
    return context.json(paged(context, wanted.map(describeOrder)))
  })

  mall.post('/NUBRA-ORDER/front/orders/count', async (context) => {
    const { id } = memberOf(context)
    const { order_params: wanted } = await context.req.json()
    return context.json(
      wanted.map((kind: { order_type_enum: string; order_status: string[] }) => ({
        order_type_enum: kind.order_type_enum,
        order_status_and_count_vos: kind.order_status.map((state) => ({
          order_status: state,
          order_count: orderCounters[kind.order_type_enum]?.(id, state) ?? 0,
        })),
      })),
    )
  })

  mall.get('/NUBRA-ORDER/front/orders/:id/packages', (context) =>
    context.json(namedOrder(context).parcels.map(({ id }) => ({ logistics_bill_id: id }))),
  )

  mall.get('/NUBRA-ORDER/front/orders/:id/logistics', (context) => {
    const { parcels } = namedOrder(context)
    const parcel =
      parcels.find(({ id }) => id === Number(context.req.query('logistics_bill_id'))) ??
      parcels[0] ??
      refuse(404, '暂无物流信息', 404)
    return context.json({
      storage_status_name: parcel.status,
      tracks: parcel.tracks.map(({ at, text }) => ({ time: timeText(at), content: text })),
    })
  })
}
