import { cleanup } from '@testing-library/react-native/pure'

import { activityIds } from '../../sample-mall/activities/records/activities'
import { goodsIdOf } from '../../sample-mall/goods/records/goods'
import { productIds } from '../../sample-mall/goods/records/productIds'
import { offerById, offerIds } from '../../sample-mall/points/records/offers'
import { couponGoodsIds } from '../../sample-mall/virtual-goods/records/couponGoods'
import type { Step } from '../../scripts/pages/example'
import { open, startApp, tidyUp } from './phoneApp'

const sent: string[] = []
const send = globalThis.fetch
globalThis.fetch = async (input, options) => {
  const request = new Request(input, options)
  sent.push(`${request.method} ${new URL(request.url).pathname} ${await request.clone().text()}`)
  return send(request)
}

const product = (id: number) => `/subpackages/product-detail/index?productId=${id}&goodsId=${goodsIdOf(id)}`
const activity = (page: string, id: number) => `/subpackages/mall-activity/pages/${page}/index?id=${id}`
const pointsShop = (page: string) =>
  `/subpackages/credit-shop/pages/credit-shop-${page}/index?saleRuleId=${offerIds.coupon}`
const pointsGoods = goodsIdOf(offerById(offerIds.coupon).product.id)

const type = (text: string, into = '数量'): Step => ({ type: text, into })
const tap = (name: string): Step => ({ tap: name })

const places: [place: string, address: string, steps: Step[], sent: RegExp][] = [
  [
    'the goods selector',
    product(productIds.colourAndSize),
    [tap('加入购物车'), type('7'), tap('确认')],
    /POST \S+\/baskets\/items .*"quantity":7\b/,
  ],
  [
    'the cart',
    '/pages/my-carts/index',
    [type('7'), tap('结算')],
    /PUT \S+\/quantity .*"quantity":7\b.*POST \S+\/checkout /s,
  ],
  [
    'the checkout of coupons',
    product(couponGoodsIds.lunch),
    [tap('立即抢购'), type('7'), tap('立即支付')],
    /POST \S+\/virtual_product_orders .*"quantity":7\b/,
  ],
  [
    'an offer of the points shop',
    pointsShop('details'),
    [tap('立即兑换'), type('7'), tap('确定')],
    /POST \S+\/virtual_product_checkouts .*"quantity":7\b/,
  ],
  [
    'the checkout of the points shop',
    `${pointsShop('checkout')}&goodsId=${pointsGoods}&quantity=1`,
    [type('7'), tap('提交订单')],
    /POST \S+\/virtual_product_orders .*"quantity":7\b/,
  ],
  [
    'the choice of tickets',
    activity('ticket-choice', activityIds.flowers),
    [tap('确定'), type('3'), tap('下一步'), tap('提交订单')],
    /POST \S+\/ticket_purchases .*quantity":3\b/,
  ],
  [
    'an activity with one ticket',
    activity('detail', activityIds.singleTicket),
    [tap('立即购买'), type('3'), tap('下一步'), tap('提交订单')],
    /POST \S+\/ticket_purchases .*quantity":3\b/,
  ],
  [
    'the return of coupons',
    '/subpackages/after-sale/pages/after-sale-choose/index?id=5450',
    [
      tap('可退3张'),
      tap('下一步'),
      tap('申请原因'),
      tap('门店无法使用'),
      tap('提交'),
      type('2'),
      tap('提交'),
    ],
    /POST \S+\/after_sales .*"quantity":2\b/,
  ],
  [
    'the points of a checkout',
    '/subpackages/my-checkout/index',
    [type('1000', '使用积分'), tap('提交订单')],
    /PUT \S+\/checkout .*"user_consumed_points":1000\b.*POST \S+\/orders /s,
  ],
]

beforeAll(startApp)
afterEach(() => tidyUp({ address: '', steps: [] }))
afterAll(() => cleanup())

test.each(places)('what is typed last counts at the tap: %s', async (_, address, steps, expected) => {
  sent.length = 0
  await open({ address, steps })
  expect(sent.join('\n')).toMatch(expected)
})
