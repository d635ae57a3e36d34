import { captureException } from '@/services/errorReporter'
import type { ToPayParam } from '@/services/payment/payment'

import { paymentUtil } from './paymentUtil'

/** Gives whether the member has paid. What went wrong is only reported. */
export async function tryToPay(toPayParam?: ToPayParam | null) {
  try {
    await paymentUtil.initPaymemt(toPayParam)
    await paymentUtil.selectPaymentModeAndPay()
    return true
  } catch (error) {
    captureException(error)
    return false
  }
}
