import type { Context } from 'hono'

import { memberOf } from '../member/members'
import { carparkOrderOf, isInvoiceable } from '../parking/records/carparkOrders'
import { type Domain, refuse } from '../wire'
import { changeInvoice, correctInvoice, invoiceOf, invoiceParking, latestOfChain } from './records/invoices'
import { invoicedAtDesk } from './records/seeds'
import { applicationOf } from './sentApplication'

const namedInvoice = (context: Context) =>
  latestOfChain(invoiceOf(memberOf(context).id, context.req.param('id')))

export const carparkInvoice: Domain = (mall) => {
  mall.post('/CARPARK/front/carpark_invoices', async (context) => {
    const { id: memberId } = memberOf(context)
    const application = await applicationOf(context)
    const { order_ids: ids = [] } = await context.req.json<{ order_ids?: string[] }>()
    const orders = ids.map((id) => carparkOrderOf(memberId, id))
    if (orders.length === 0) refuse(20009, '请选择停车订单')
    for (const order of orders.filter(({ id, invoiceId }) => !invoiceId && invoicedAtDesk.includes(id)))
      invoiceParking([order], {
        invoiceType: 'NORMAL',
        buyer: { type: 'PERSONAL', name: '个人' },
        appliedAt: order.paidAt,
        sheets: 0,
      })
    if (!orders.every(isInvoiceable)) refuse(19007, '选中票据存在不可开票记录')
    invoiceParking(orders, application)
    return context.body(null, 201)
  })

  mall.post('/CARPARK/front/carpark_invoices/:id', async (context) => {
    const application = await applicationOf(context)
    changeInvoice(namedInvoice(context), application)
    return context.body(null, 201)
  })

  mall.put('/CARPARK/front/carpark_invoices/:id', async (context) => {
    const application = await applicationOf(context)
    correctInvoice(namedInvoice(context), application)
    return context.body(null, 201)
  })
}
