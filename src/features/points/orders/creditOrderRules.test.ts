import { CreditEshopOrderStatus as Status, CreditEshopOrderType } from '@/common/enums/creditShop'

import { getButtons, getStatusLabel, withDeadline } from './creditOrderRules'

const order = { orderId: 1, orderNo: '1', orderStatus: Status.Payment }

test('paid goods wait to be sent, a paid coupon to be used', () => {
  expect(getStatusLabel({ ...order, orderType: CreditEshopOrderType.PointOrder })).toBe('待发货')
  expect(getStatusLabel(order)).toBe('待使用')
})

test.each([
  [{ reBuyable: true, receiveable: true }, ['确认收货', '再次兑换']],
  [{ orderStatus: Status.Created, cancelable: true }, ['去支付', '取消订单']],
  [{ selfExtractingCode: '123456' }, []],
  [{ orderStatus: Status.Stockout, selfExtractingCode: '123456' }, ['自提码']],
  [{ orderStatus: Status.Stockout, selfExtractingCode: null }, []],
])('%j offers %j', (facts, labels) => {
  expect(getButtons({ ...order, ...facts }).map(({ label }) => label)).toEqual(labels)
})

test('only an unpaid order with time left counts down', () => {
  const unpaid = { ...order, orderStatus: Status.Created }
  expect(withDeadline({ ...unpaid, expireTime: '60' }).deadline).toBeGreaterThan(Date.now() + 50_000)
  expect(withDeadline({ ...unpaid, expireTime: 0 }).deadline).toBeUndefined()
  expect(withDeadline({ ...order, expireTime: 60 }).deadline).toBeUndefined()
})
