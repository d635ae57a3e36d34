import { type PaymentMode, PayStatus } from '@/common/enums/payment'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { getPaymentReceiptById, postToPayByPaymentReceipt } from '@/services/payment/payment'
import { isAnswerLost } from '@/services/request/errorMessages'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import { paidBillOf, type VirtualPayment } from './receiptAmounts'
import type { PayTokens } from './verification/verificationSteps'

export interface PayingPaymentMode extends VirtualPayment {
  status: PayStatus
}

/** A payment whose answer was lost may have gone through all the same: the receipt tells. */
async function isPaidAfterAll(receiptId: Id, mode: PaymentMode) {
  try {
    return !!paidBillOf((await getPaymentReceiptById(receiptId)).data, mode)
  } catch (error) {
    captureException(error)
    return false
  }
}

async function payOne(receiptId: Id, payment: VirtualPayment, payTokens: PayTokens) {
  const { paymentMode, paymentAmount, extendJsonParams } = payment
  const paymentToken = payTokens[paymentMode]
  try {
    const { data } = await postToPayByPaymentReceipt(receiptId, {
      paymentMode,
      paymentAmount,
      paymentToken,
      extendJsonParams,
    })
    return data ? PayStatus.Success : PayStatus.Fail
  } catch (error) {
    if (isAnswerLost(error))
      return (await isPaidAfterAll(receiptId, paymentMode)) ? PayStatus.Success : PayStatus.Unknown
    requestErrorHandler(error)
    return PayStatus.Fail
  }
}

/** Pays one after the other, also after a failure, and answers those that have succeeded. */
export async function payVirtually(
  receiptId: Id,
  payments: VirtualPayment[],
  payTokens: PayTokens,
  onProgress: (rows: PayingPaymentMode[]) => void,
) {
  let rows = payments.map((payment) => ({ ...payment, status: PayStatus.Waiting }))
  for (const payment of payments) {
    const mark = (status: PayStatus) => {
      rows = rows.map((row) => (row.paymentMode === payment.paymentMode ? { ...row, status } : row))
      onProgress(rows)
    }
    mark(PayStatus.Pending)
    mark(await payOne(receiptId, payment, payTokens))
  }
  return rows.filter(({ status }) => status === PayStatus.Success)
}
