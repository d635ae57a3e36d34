import { memberOf } from '../member/members'
import type { Order } from '../orders/records/order'
import { ordersOf } from '../orders/records/orders'
import { type Domain, onTheWire, paged } from '../wire'
import { afterSalesOn, afterSaleStatusNames } from './records/afterSales'

const describeAfterSalesOrder = (order: Order) => ({
  id: order.id,
  orderId: order.id,
  items: order.lines.map(({ id, goods }) => ({
    orderItemId: id,
    productName: goods.product.name,
    productPic: goods.picture,
    productType: goods.product.type,
    styleName: goods.styleName,
    linkAfterSales: afterSalesOn(order.id)
      .filter(({ lineIds }) => lineIds.includes(id))
      .map((each) => ({
        id: each.id,
        afterSaleNo: each.number,
        statusName: afterSaleStatusNames[each.status],
      })),
  })),
})

export const afterSale: Domain = (mall) => {
  mall.get('/NUBRA-ORDER/front/after_sales', (context) => {
    const keyword = context.req.query('keyword') ?? ''
    const wanted = ordersOf(memberOf(context).id).filter(
      ({ status, number }) => (status === 'shipped' || status === 'received') && number.includes(keyword),
    )
    return context.json(onTheWire(paged(context, wanted.map(describeAfterSalesOrder))))
  })
}
