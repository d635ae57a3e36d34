import { PaymentMode } from '@/common/enums/payment'
import { MemberError } from '@/platform/MemberError'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { showLoadingWhile } from '@/platform/overlays/loading'
import type { Id } from '@/services/client'
import {
  getPaymentMode,
  type OfferedPaymentMode,
  type PaymentReceipt,
  postPaymentsToPay,
  type ToPayParam,
} from '@/services/payment/payment'
import { PAYMENT_RECEIPT_SAVE } from '@/store/slices/pay'
import { type Action, dispatch } from '@/store/store'

import type { NavigateParams } from './navigateParams'
import { askPaymentMode } from './PaymentModeSelector'
import { payOnce } from './payOnce'
import { rememberPayer } from './rememberPayer'
import { type ChannelKey, UnifyPay } from './UnifyPay'
import { weappPay } from './weappPay'

/** What an order asks to be paid, and how this app can pay it. */
export interface Payment {
  toPayParam: ToPayParam
  paymentReceiptId?: Id
  paymentModes: OfferedPaymentMode[]
}

/** What the cashier pays. It never looks into its address, which anybody can write. */
export interface CashierRecord {
  payment: Payment
  paymentReceipt: PaymentReceipt
  navigateParams: NavigateParams
}

const acquirerChannels: Partial<Record<PaymentMode, ChannelKey>> = {
  [PaymentMode.ChinaUmsWechatAppPay]: 'Wechat',
  [PaymentMode.ChinaUmsAlipayAppPay]: 'Alipay',
}

/** The server also offers modes that only mini programs or the cashier can pay with. */
export const isAppPaymentMode = (paymentMode: PaymentMode) =>
  paymentMode === PaymentMode.WechatMiniProgramPay || paymentMode in acquirerChannels

export const savePaymentReceipt = (paymentReceipt: PaymentReceipt): Action => ({
  type: PAYMENT_RECEIPT_SAVE,
  payload: { paymentReceipt },
})

async function initPaymemt(toPayParam: ToPayParam | null | undefined): Promise<Payment> {
  if (!toPayParam) throw new MemberError('无效的支付参数')
  const checkPayer = rememberPayer()
  const { data } = await getPaymentMode(toPayParam)
  await checkPayer()
  return { toPayParam, paymentModes: data.filter(({ paymentMode }) => isAppPaymentMode(paymentMode)) }
}

async function pay(payment: Payment, chosen?: PaymentMode) {
  const { toPayParam, paymentModes } = payment
  const paymentMode = chosen ?? paymentModes[0]?.paymentMode ?? PaymentMode.WechatMiniProgramPay
  // The mini program is not told of the receipt, which is paid as well.
  if (paymentMode === PaymentMode.WechatMiniProgramPay)
    return payOnce(() => weappPay({ paymentInfo: {}, toPayParam }), payment)
  const channelKey = acquirerChannels[paymentMode]
  if (!channelKey) throw new MemberError('不支持的支付方式')
  const payByAcquirer = async () => {
    const { data } = await postPaymentsToPay(toPayParam, paymentMode)
    await UnifyPay.pay(channelKey, data.info)
  }
  return showLoadingWhile({ title: '支付中', mask: true }, () => payOnce(payByAcquirer, payment))
}

async function selectPaymentModeAndPay(payment: Payment) {
  const { paymentModes } = payment
  await pay(payment, paymentModes.length > 1 ? await askPaymentMode(paymentModes) : undefined)
}

/** Opens the cashier where there is a mode to choose, and tells whether it did. */
function gotoCashierIfNeeded(record: CashierRecord) {
  if (record.payment.paymentModes.length <= 1) return false
  dispatch(savePaymentReceipt(record.paymentReceipt))
  const url = pageUrl('/subpackages/my-checkout/pages/cashier/index', record.navigateParams)
  appRouter.navigateTo({ url, record })
  return true
}

/**
 * The steps of a payment: `initPaymemt` looks how an order can be paid, and the others go on from there. Those that
 * pay end once the member has paid; `requestErrorHandler` tells of what they throw. Pages take `payReceipt`, or
 * `tryToPay` where no cashier is needed.
 */
export const paymentUtil = { initPaymemt, pay, selectPaymentModeAndPay, gotoCashierIfNeeded }
