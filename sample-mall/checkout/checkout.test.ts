/** @jest-environment node */
import { couponRuleIds } from '../coupons/records/couponRuleIds'
import { issueCoupons } from '../coupons/records/coupons'
import { createMall } from '../createMall'
import { goodsIdOf } from '../goods/records/goods'
import { productIds } from '../goods/records/productIds'
import { members, openSession } from '../member/members'
import { orderOf } from '../orders/records/orders'
import { groupIds } from '../promotions/records/groupBuying'
import { addressIds } from './records/addresses'

const mall = createMall()
const headers = { userSession: openSession(members[0]!), 'content-type': 'application/json' }
const call = async (method: string, path: string, body?: object) =>
  (await mall.request(path, { method, headers, body: JSON.stringify(body) })).json()

const buy = (productId: number, quantity = 1, activity?: object) =>
  call('POST', '/api/v5/checkout/buy_now', {
    goods_id: goodsIdOf(productId),
    quantity,
    checkout_activity: activity,
  })
const order = (amount: number, more?: object) =>
  call('POST', '/api/v5/orders', { payable_amount: amount, ...more })

async function tomorrowAt(time: string, basketId: number) {
  const [, { date }] = (await call('GET', '/NUBRA-DELIVERY/front/delivery_time?delivery_rule_id=2'))
    .date_time_periods
  const basket = { basket_id: basketId, delivery_date: date, delivery_start_time: time }
  return { carts: [{ baskets: [basket], order_address: { consignee_id: addressIds.home } }] }
}

test.each([
  ['a flash sale', productIds.flashRunning, undefined, { type: 'ordinary', lines: [{ amount: 99 }] }],
  [
    'a group',
    productIds.twoOpenGroups,
    { order_type: 'GROUP_BUYING', join_group_id: groupIds.open },
    { type: 'groupBuying', groupId: groupIds.open, lines: [{ amount: 49 }] },
  ],
  [
    'a reservation',
    productIds.presaleBuying,
    { order_type: 'RESERVE' },
    { type: 'reserve', lines: [{ amount: 588 }] },
  ],
  ['the card’s price', productIds.memberPrice, undefined, { lines: [{ amount: 180 }] }],
  ['goods for points', productIds.forPoints, { order_type: 'CREDIT_ESHOP' }, { points: 800, status: 'paid' }],
])('the order of %s costs what its checkout said', async (_, productId, activity, expected) => {
  const priced = await buy(productId, 1, activity)
  const created = await order(priced.payable_amount, await tomorrowAt('10:00', priced.carts[0].baskets[0].id))
  expect(created).toMatchObject({ order_amount: priced.payable_amount })
  expect(orderOf(1, created.order_id)).toMatchObject(expected)
})

test('an order goes to its own address, and not to that of the last pricing', async () => {
  const priced = await buy(productIds.coffeeGiftBox)
  await call('PUT', '/api/v5/checkout', { consignee_id: addressIds.office })
  const created = await order(priced.payable_amount, await tomorrowAt('10:00', priced.carts[0].baskets[0].id))
  expect(orderOf(1, created.order_id).delivery.address).toContain('文三路')
})

test('too little stock, a presale before its time, clashing coupons, a stale amount and a full period are refused', async () => {
  expect((await buy(productIds.twoLeft, 3)).message).toBe('商品库存不足')
  expect((await buy(productIds.presaleReserving)).message).toBe('抢购还未开始')

  const { payable_amount: amount } = await buy(productIds.tulips, 5)
  const clashing = [couponRuleIds.exclusive, couponRuleIds.stackable].map((id) => issueCoupons(1, id)[0]!.id)
  expect((await call('PUT', '/api/v5/checkout', { coupon_ids: clashing })).message).toBe(
    '所选优惠券不能同时使用',
  )
  expect((await order(amount - 1)).message).toBe('订单金额已变化，请重新结算')
  expect((await order(amount, await tomorrowAt('12:00', 103))).message).toBe('所选时段已约满，请重新选择')
})
