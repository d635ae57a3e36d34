import { PaymentMode } from '@/common/enums/payment'

import { backEndAnswers } from '../testing/backEnd'
import { postPayPassword } from './accountSecurity'

test.each([
  [PaymentMode.BalanceCard, 'PUT /MEMBER-CENTER/front/store_value_card/pay_password'],
  [PaymentMode.PointDiscount, 'PUT /MEMBER-CENTER/front/point_accounts/pay_password'],
  [PaymentMode.BalanceCouponPay, 'POST /MEMBER-CENTER/front/members/v1/mine/pay_password'],
])('the password of %s is set where it belongs', async (paymentMode, line) => {
  const calls = backEndAnswers()
  await postPayPassword({ password: '135790' }, paymentMode)
  expect(calls).toMatchObject([{ line, body: { password: '135790' } }])
})
