import { PaymentMode } from '@/common/enums/payment'

import { backEndAnswers } from '../testing/backEnd'
import { getPaymentMode, postPaymentsToPay } from './payment'

const request = {
  orderNo: 'n2',
  businessType: 'ORDER',
  orderInfos: [
    { orderNo: 'n1', organizationType: 'SUBSITE', organization: 1 },
    { orderNo: 'n2', organizationType: 'SUBSITE', organization: 2 },
  ],
}

test.each([
  ['n2', 'business_type=ORDER&organization_type=SUBSITE&organization=2&'],
  ['n3', 'business_type=ORDER&'],
])('the ways to pay order %s are those of who sells it', async (orderNo, query) => {
  const calls = backEndAnswers([])
  await getPaymentMode({ ...request, orderNo })
  expect(calls[0]?.line).toContain(`/payment_modes?${query}channel=IOS_APP&application_type=`)
})

test('without a choice the first way that is offered is taken, and none that is not', async () => {
  const calls = backEndAnswers([{ paymentMode: PaymentMode.ChinaUmsAlipayAppPay }])
  await postPaymentsToPay(request)
  await postPaymentsToPay(request, PaymentMode.ChinaUmsWechatAppPay)
  expect(calls.map(({ line }) => line.split('?')[0])).toEqual([
    'GET /NUBRA-PAYMENT/front/payments/payment_modes',
    'POST /NUBRA-PAYMENT/front/payments/CHINA_UMS_ALIPAY_APP_PAY/to_pay',
    'POST /NUBRA-PAYMENT/front/payments/CHINA_UMS_WECHAT_APP_PAY/to_pay',
  ])
  backEndAnswers([])
  await expect(postPaymentsToPay(request)).rejects.toThrow('No way to pay')
  expect(calls).toHaveLength(1)
})
