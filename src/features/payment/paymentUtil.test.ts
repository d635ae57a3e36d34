import { PaymentMode } from '@/common/enums/payment'
import { appRouter } from '@/platform/navigation/appRouter'
import { getPaymentMode, postPaymentsToPay } from '@/services/payment/payment'
import { getState } from '@/store/store'

import { askPaymentMode } from './PaymentModeSelector'
import { paymentUtil } from './paymentUtil'
import { UnifyPay } from './UnifyPay'
import { weappPay } from './weappPay'

jest.mock('@/platform/navigation/appRouter')
jest.mock('@/services/payment/payment')
jest.mock('./PaymentModeSelector')
jest.mock('./UnifyPay')
jest.mock('./weappPay')

const { BalanceCard, ChinaUmsAlipayAppPay: Alipay, ChinaUmsWechatAppPay: Wechat } = PaymentMode
const toPayParam = { orderNo: '8', businessType: 'SALES_ORDER' }
const receipt = { id: 1, totalPayableAmount: 9, totalPaidAmount: 0, orderInfos: [] }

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
  await offer(BalanceCard)
  await paymentUtil.selectPaymentModeAndPay()
  expect(weappPay).toHaveBeenCalledWith({ paymentInfo: {}, toPayParam })
})

test('one app mode needs neither a choice nor the cashier', async () => {
  await offer(BalanceCard, Alipay)
  expect(await paymentUtil.gotoCashierIfNeeded({}, receipt)).toBe(false)
  await paymentUtil.selectPaymentModeAndPay()
  expect(askPaymentMode).not.toHaveBeenCalled()
  expect(postPaymentsToPay).toHaveBeenCalledWith(toPayParam, Alipay)
  expect(UnifyPay.pay).toHaveBeenCalledWith('Alipay', 'info')
})

test('of two modes the chosen one pays, and none when the member closes the choice', async () => {
  await offer(Alipay, Wechat)
  jest.mocked(askPaymentMode).mockRejectedValueOnce(new Error('')).mockResolvedValue(Wechat)
  await expect(paymentUtil.selectPaymentModeAndPay()).rejects.toMatchObject({ message: '' })
  await paymentUtil.selectPaymentModeAndPay()
  expect(jest.mocked(UnifyPay.pay).mock.calls).toEqual([['Wechat', 'info']])
})

test('two modes open the cashier with the receipt', async () => {
  await offer(Alipay, Wechat)
  expect(await paymentUtil.gotoCashierIfNeeded({ orderId: 8, orderAmount: '1+2' }, receipt)).toBe(true)
  expect(getState().pay.paymentReceipt).toBe(receipt)
  expect(appRouter.navigateTo).toHaveBeenCalledWith({
    url: '/subpackages/my-checkout/pages/cashier/index?orderId=8&orderAmount=1%2B2',
    record: receipt,
  })
})

test('what cannot be paid asks nothing of the server', async () => {
  await offer(Alipay)
  await expect(paymentUtil.pay(PaymentMode.PointPay)).rejects.toThrow('不支持的支付方式')
  paymentUtil.clear()
  await expect(paymentUtil.pay()).rejects.toThrow('无效的支付参数')
  expect(postPaymentsToPay).not.toHaveBeenCalled()
})
