import type { Context } from 'hono'

import { memberOf } from '../member/members'
import { pictureOf } from '../pictures/addresses'
import { type Domain, paged, refuse } from '../wire'

/** 1 to be paid, 2 paid, 3 on its way, 4 received. */
type Status = 1 | 2 | 3 | 4

interface Order {
  id: number
  member_id: number
  order_status: Status
  goods: { name: string; thing: string; price: number }
}

const orders: Order[] = [
  { id: 5004, member_id: 1, order_status: 1, goods: { name: '白茶香薰', thing: '🕯️', price: 168 } },
  { id: 5003, member_id: 1, order_status: 3, goods: { name: '手冲咖啡礼盒', thing: '☕', price: 129 } },
  { id: 5002, member_id: 1, order_status: 3, goods: { name: '缓震跑鞋', thing: '👟', price: 899 } },
  { id: 5001, member_id: 1, order_status: 4, goods: { name: '绒毛小熊', thing: '🧸', price: 99 } },
]

/** The states by which the member centre counts goods orders. */
const statusOfState: Record<string, Status> = { CREATE: 1, PAYMENT: 2, STOCKOUT: 3, RECEIVE: 4 }

const ordersOf = (context: Context) => {
  const { id } = memberOf(context)
  return orders.filter((order) => order.member_id === id)
}

const orderOf = (context: Context) =>
  ordersOf(context).find(({ id }) => id === Number(context.req.param('id'))) ?? refuse(404, '订单不存在', 404)

const describeOrder = ({ goods, ...order }: Order) => ({
  ...order,
  order_type: 'ordinary',
  subsite_id: 1,
  subsite_name: '杭州澜枫广场',
  merchant_id: 101,
  merchant_name: '澜屿咖啡',
  merge_payment_id: order.id + 4000,
  order_quantity: 1,
  order_amount: goods.price,
  payable_amount: goods.price,
  product_amount: goods.price,
  products: [
    {
      goods_id: order.id,
      name: goods.name,
      pic: pictureOf('goods', { thing: goods.thing }),
      quantity: 1,
      price: goods.price,
    },
  ],
})

export const order: Domain = (mall) => {
  mall.get('/api/v3/orders/mine', (context) => {
    const status = Number(context.req.query('type'))
    const wanted = ordersOf(context).filter(({ order_status }) => !status || order_status === status)
    return context.json(paged(context, wanted.map(describeOrder)))
  })

  mall.post('/NUBRA-ORDER/front/orders/count', async (context) => {
    const mine = ordersOf(context)
    const { order_params: wanted } = await context.req.json()
    return context.json(
      wanted.map((kind: { order_type_enum: string; order_status: string[] }) => ({
        order_type_enum: kind.order_type_enum,
        order_status_and_count_vos: kind.order_status.map((state) => ({
          order_status: state,
          order_count:
            kind.order_type_enum === 'ORDER'
              ? mine.filter(({ order_status }) => order_status === statusOfState[state]).length
              : 0,
        })),
      })),
    )
  })

  mall.get('/NUBRA-ORDER/front/orders/:id/packages', (context) =>
    context.json(orderOf(context).order_status >= 3 ? [{ logistics_bill_id: orderOf(context).id * 10 }] : []),
  )

  mall.get('/NUBRA-ORDER/front/orders/:id/logistics', (context) => {
    orderOf(context)
    return context.json({
      storage_status_name: '派送中',
      tracks: [
        { time: '2025-03-01 18:20:00', content: '包裹已从杭州仓发出' },
        { time: '2025-03-02 08:05:00', content: '快递员小陈正在为您派送，请保持电话畅通' },
      ],
    })
  })
}
