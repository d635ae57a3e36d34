import { PaidType } from '@/common/enums/payment'
import type { PaymentReceipt } from '@/services/payment/payment'

import { isSettled } from './payReceipt'

const unpaid: PaymentReceipt = { id: 1, totalPayableAmount: 0.3, totalPaidAmount: null, orderInfos: [] }

test.each([
  ['unpaid', {}, false],
  ['paid in part', { totalPaidAmount: 0.1, paidType: PaidType.PartialPayment }, false],
  ['paid, by its amounts', { totalPaidAmount: 0.3 }, true],
  ['paid, by its state', { paidType: PaidType.Paid }, true],
  ['free', { totalPayableAmount: 0 }, true],
  ['without an amount', { totalPayableAmount: null }, false],
])('a receipt that is %s', (_, receipt, settled) => {
  expect(isSettled({ ...unpaid, ...receipt })).toBe(settled)
})
