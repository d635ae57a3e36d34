import { memberOf } from '../member/members'
import { orders } from '../orders/records/orders'
import { type Domain, onTheWire, refuse } from '../wire'

/** A paid order of the cake brings a red package for the member's friends. */
const activity = { id: 1, title: '我买了蛋糕，请你拆红包', productId: 2301 }

const bringsRedPackage = (number?: string) =>
  orders.some(
    (order) =>
      order.receipt.orders.some((each) => each.number === number) &&
      order.receipt.state === 'paid' &&
      order.status !== 'cancelled' &&
      order.lines.some(({ goods }) => goods.product.id === activity.productId),
  )

export const luckyRedPackage: Domain = (mall) => {
  mall.get('/AFFILIATE-MARKETING/public/lucky_red_package_activities', (context) => {
    const { id, title } = activity
    // The operator has chosen no pictures: the app has its own.
    const show = {
      activityRuleBackgroundColor: '#d93a32',
      paymentFinishPicture: null,
      forwardPicture: null,
      orderDetailPicture: null,
    }
    const isEarned = bringsRedPackage(context.req.query('order_no'))
    return context.json(onTheWire({ id, title, luckyRedPackagePageShowVo: isEarned ? show : null }))
  })

  mall.post('/AFFILIATE-MARKETING/front/lucky_red_package_activities/:id/share_records', async (context) => {
    memberOf(context)
    if (!bringsRedPackage((await context.req.json()).order_no)) refuse(404, '红包不存在', 404)
    return context.body(null, 201)
  })
}
