import { PaymentMode } from '@/common/enums/payment'
import { appRouter } from '@/platform/navigation/appRouter'
import { getPaymentMode, postPaymentsToPay } from '@/services/payment/payment'
import { MEMBER_SAVE, type Member } from '@/store/slices/member'
import { dispatch, getState } from '@/store/store'

import { askPaymentMode } from './PaymentModeSelector'
import { paymentUtil } from './paymentUtil'
import { UnifyPay } from './UnifyPay'
import { weappPay } from './weappPay'

jest.mock('@/platform/navigation/appRouter')
jest.mock('@/services/payment/payment')
jest.mock('./charged')
jest.mock('./PaymentModeSelector')
jest.mock('./UnifyPay')
jest.mock('./weappPay')

const { BalanceCard, ChinaUmsAlipayAppPay: Alipay, ChinaUmsWechatAppPay: Wechat } = PaymentMode
const toPayParam = { orderNo: '8', businessType: 'SALES_ORDER' }
const paymentReceipt = { id: 1, totalPayableAmount: 9, totalPaidAmount: 0, orderInfos: [] }

function offer(...modes: PaymentMode[]) {
  jest
    .mocked(getPaymentMode)
    .mockResolvedValue({ data: modes.map((paymentMode) => ({ paymentMode })) } as never)
  return paymentUtil.initPaymemt(toPayParam)
}

beforeEach(() => {
  jest.resetAllMocks()
  jest.mocked(postPaymentsToPay).mockResolvedValue({ data: { info: 'info' } } as never)
})

test('without an app mode the mini program pays', async () => {
  await paymentUtil.selectPaymentModeAndPay(await offer(BalanceCard))
  expect(weappPay).toHaveBeenCalledWith({ paymentInfo: {}, toPayParam })
})

test('one app mode needs neither a choice nor the cashier', async () => {
  const payment = await offer(BalanceCard, Alipay)
  expect(paymentUtil.gotoCashierIfNeeded({ payment, paymentReceipt, navigateParams: {} })).toBe(false)
  await paymentUtil.selectPaymentModeAndPay(payment)
  expect(askPaymentMode).not.toHaveBeenCalled()
  expect(postPaymentsToPay).toHaveBeenCalledWith(toPayParam, Alipay)
  expect(UnifyPay.pay).toHaveBeenCalledWith('Alipay', 'info')
})

test('of two modes the chosen one pays, and none when the member closes the choice', async () => {
  const payment = await offer(Alipay, Wechat)
  jest.mocked(askPaymentMode).mockRejectedValueOnce(new Error('')).mockResolvedValue(Wechat)
  await expect(paymentUtil.selectPaymentModeAndPay(payment)).rejects.toMatchObject({ message: '' })
  await paymentUtil.selectPaymentModeAndPay(payment)
  expect(jest.mocked(UnifyPay.pay).mock.calls).toEqual([['Wechat', 'info']])
})

test('two modes open the cashier with all that it pays', async () => {
  const payment = await offer(Alipay, Wechat)
  const record = { payment, paymentReceipt, navigateParams: { orderId: 8, orderAmount: '1+2' } }
  expect(paymentUtil.gotoCashierIfNeeded(record)).toBe(true)
  expect(getState().pay.paymentReceipt).toBe(paymentReceipt)
  expect(appRouter.navigateTo).toHaveBeenCalledWith({
    url: '/subpackages/my-checkout/pages/cashier/index?orderId=8&orderAmount=1%2B2',
    record,
  })
})

test('a payment ends with the session of its member', async () => {
  dispatch({ type: MEMBER_SAVE, payload: { id: 7 } as Member })
  const payment = offer(Alipay, Wechat)
  dispatch({ type: MEMBER_SAVE, payload: null })
  await expect(payment).rejects.toMatchObject({ message: '' })
})

test('what cannot be paid asks nothing of the server', async () => {
  const payment = await offer(Alipay)
  await expect(paymentUtil.pay(payment, PaymentMode.PointPay)).rejects.toThrow('不支持的支付方式')
  await expect(paymentUtil.initPaymemt(null)).rejects.toThrow('无效的支付参数')
  expect(postPaymentsToPay).not.toHaveBeenCalled()
})
