/** @jest-environment node */
import { balanceCouponsOf, leftOn } from '../coupons/records/balanceCoupons'
import { createMall } from '../createMall'
import { memberById, openSession } from '../member/members'
import { orderOf } from '../orders/records/orders'
import { balanceOf } from '../points/records/ledger'
import { authorizedMembers } from './records/authorizations'
import { issuePayToken } from './records/payTokens'
import { unpaidOrderIds } from './records/seeds'

const mall = createMall()
const headers = { userSession: openSession(memberById(1)) }
const post = (path: string, body: object) =>
  mall.request(path, { method: 'POST', headers, body: JSON.stringify(body) })
const codeOf = async (answer: Response | Promise<Response>) => (await (await answer).json()).code

test('the card pays only with a token of its own kind, within the limit, and once', async () => {
  const { receipt } = orderOf(1, unpaidOrderIds.everyMode)
  const pay = (amount: number, token: string) =>
    post(`/NUBRA-PAYMENT/front/v1/payments/${receipt.id}/to_pay`, {
      payment_mode: 'BALANCE_CARD',
      payment_amount: amount,
      payment_token: token,
    })
  expect(await codeOf(pay(30, issuePayToken(1, 'SMS')))).toBe(18021)
  expect(await codeOf(pay(30, issuePayToken(2, 'PASSWORD')))).toBe(18021)
  expect(await codeOf(pay(90.01, issuePayToken(1, 'PASSWORD')))).toBe(18005)
  expect((await pay(30, issuePayToken(1, 'PASSWORD'))).status).toBe(200)
  expect(await codeOf(pay(30, issuePayToken(1, 'PASSWORD')))).toBe(18004)
  expect(balanceOf({ memberId: 1, subsiteId: 1 }, 'storedValue')).toBe(470)
})

test('the coupon that was chosen is the one that pays', async () => {
  const { receipt } = orderOf(1, unpaidOrderIds.failingCard)
  const chosen = balanceCouponsOf(1).find((coupon) => leftOn(coupon) === 50)!
  authorizedMembers.add(1)
  const offer = await post('/api/v2/balance_coupons/available_for_cashier_desk', {
    payment_receipt_id: receipt.id,
    selected_coupons: [{ coupon_id: chosen.id }],
  })
  await post(`/NUBRA-PAYMENT/front/v1/payments/${receipt.id}/to_pay`, {
    payment_mode: 'BALANCE_COUPON_PAY',
    payment_amount: 20,
    payment_token: issuePayToken(1, 'SMS'),
    extend_json_params: (await offer.json()).extend_json_params,
  })
  expect(leftOn(chosen)).toBe(30)
})

test('cash counts when the acquirer tells of it, and not before', async () => {
  const order = orderOf(1, unpaidOrderIds.oneMode)
  const prepare = () =>
    post('/NUBRA-PAYMENT/front/payments/CHINA_UMS_ALIPAY_APP_PAY/to_pay', { order_no: order.number })
  const { info } = await (await prepare()).json()
  expect(order.status).toBe('unpaid')
  await post('/stand-ins/acquirer/paid', JSON.parse(info))
  expect(order.status).toBe('paid')
  expect(await codeOf(prepare())).toBe(18001)
})
