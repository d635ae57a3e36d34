import { hideToast } from '@/platform/overlays/toast'
import { backEndAnswers } from '@/services/testing/backEnd'
import { NoOrderNamed } from '@/session/orderOnce'

import { readPurchase } from './purchase'

const checkout = { product: { id: 7, productId: 8, quantity: 2 }, totalAmount: 30, payableAmount: 25 }

afterEach(hideToast)

async function bodiesOf(query: Record<string, string>) {
  const calls = backEndAnswers({})
  const purchase = readPurchase({ goodsId: '701', ...query })
  await purchase.price(2)
  await purchase.createOrder(checkout)
  return calls.map(({ body }) => body)
}

test('bought alone, the payable amount is sent as the total too', async () => {
  expect(await bodiesOf({ type: 'SALE_COUPON' })).toEqual([
    { goods_id: '701', type: 'SALE_COUPON', quantity: 2, sale_rule_id: null },
    { product_id: 7, order_type: 'SALE_COUPON', quantity: 2, total_amount: 25, payable_amount: 25 },
  ])
})

test.each([
  [{ groupBuyingId: '41' }, { join_group_id: 41 }],
  [{}, {}],
])('in a group, only joining names the group: %j', async (query, joining) => {
  const group = { group_buying_rule_id: 4, quantity: 2, ...joining }
  expect(
    await bodiesOf({ type: 'GROUP_BUYING_COUPON', groupBuyingRuleId: '4', saleRuleId: '5', ...query }),
  ).toEqual([
    { ...group, goods_id: 701, product_id: 5 },
    { ...group, goods_id: '701', product_id: '701', sale_rule_id: 5, total_amount: 30, payable_amount: 25 },
  ])
})

test('an answer that holds no order is as good as a lost one', async () => {
  backEndAnswers(null)
  const purchase = readPurchase({ goodsId: '701', type: 'SALE_COUPON' })
  await expect(purchase.createOrder(checkout)).rejects.toThrow(NoOrderNamed)
})
