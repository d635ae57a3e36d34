import { goodsIdOf } from '../sample-mall/goods/records/goods'
import { offerIds } from '../sample-mall/points/records/offers'
import { couponGoodsIds } from '../sample-mall/virtual-goods/records/couponGoods'
import { watchBodies } from './support/listen'
import { openApp } from './support/openApp'

const tickets = '/subpackages/mall-activity/pages'

test.each([
  {
    kind: 'goods',
    page: '/subpackages/my-carts-in-sub/index',
    steps: ['结算', '提交订单'],
    call: '/api/v5/orders',
    orders: '/subpackages/my-orders/index?type=0',
  },
  {
    kind: 'tickets',
    page: `${tickets}/detail/index?id=805`,
    steps: ['立即购买', '下一步', '提交订单'],
    call: '/front/ticket_purchases',
    orders: `${tickets}/my-order/index`,
  },
  {
    kind: 'coupons',
    page: `/subpackages/product-detail/index?productId=${couponGoodsIds.limited}&goodsId=${goodsIdOf(couponGoodsIds.limited)}`,
    steps: ['立即抢购', '立即支付'],
    call: '/front/virtual_product_orders',
    orders: '/subpackages/my-virtual-orders/index',
  },
  {
    kind: 'points goods',
    page: `/subpackages/credit-shop/pages/credit-shop-details/index?saleRuleId=${offerIds.couponWithCash}`,
    steps: ['立即兑换', '确定', '提交订单'],
    call: '/front/virtual_product_orders',
    orders: '/subpackages/my-virtual-orders/index?type=CREDIT_ESHOP',
  },
  {
    kind: 'gift money',
    page: '/subpackages/point-exchange/index',
    steps: ['立即兑换', '确认'],
    call: '/point_exchange/exchange_coupon',
    orders: '/subpackages/point-exchange/pages/detail/index',
  },
])('an order of $kind whose answer is lost is not sent again, and stands among the orders', async (it) => {
  const phone = await openApp(it.page, { member: true })
  const { page } = phone
  const sent = watchBodies(phone, 'POST', it.call)
  // The mall takes the order, and its answer gets lost.
  await page.route(`**${it.call}`, async (route) => {
    await route.fetch()
    await route.abort('connectionreset')
  })
  for (const step of it.steps) await phone.tap(step)
  await phone.find('暂时无法确认是否提交成功')
  await page.waitForURL(`**${it.orders}`)
  await phone.tap('我知道了')
  await phone.settle()
  expect(sent).toHaveLength(1)
  await phone.back()
  await phone.settle()
  expect(await page.getByText('提交订单').count()).toBe(0)
})
