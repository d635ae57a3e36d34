import { InvoiceStatus } from '@/common/enums/invoice'
import { OrderStatus } from '@/common/enums/order'
import type { InvoicedOrder } from '@/services/invoices/invoice'

import { getCentreButtons, InvoiceCenterNavigatorType, type ListTab } from './centreButtons'

const { All, Change, ChangedRecord } = InvoiceCenterNavigatorType

test.each<[ListTab, InvoiceStatus | undefined, Partial<InvoicedOrder>, string]>([
  [All, undefined, { canApplyInvoice: true }, 'MakeUp detail'],
  [All, undefined, {}, ''],
  [Change, undefined, { canApplyInvoice: true }, ''],
  [All, InvoiceStatus.Invoiced, { changeInvoiceAmount: 5 }, 'Change detail'],
  [All, InvoiceStatus.Invoiced, { canApplyInvoice: true }, 'MakeUp detail'],
  [
    Change,
    InvoiceStatus.ChangingFailed,
    { changeInvoiceAmount: 5, canApplyInvoice: true },
    'ChangeFailAply detail',
  ],
  [All, InvoiceStatus.NotInvoiced, { invoiceAmount: 5, orderStatus: OrderStatus.Paid }, 'Edit detail'],
  [All, InvoiceStatus.NotInvoiced, { invoiceAmount: 5, orderStatus: OrderStatus.SignedIn }, 'detail'],
  [
    All,
    InvoiceStatus.InvoicingFailed,
    { invoiceAmount: 5, orderStatus: OrderStatus.SignedIn },
    'Edit detail',
  ],
  [All, InvoiceStatus.RedFlushed, { canApplyInvoice: true }, ''],
  [ChangedRecord, InvoiceStatus.Invoicing, {}, ''],
  [ChangedRecord, InvoiceStatus.Changed, { changeInvoiceAmount: 5 }, 'detail'],
])('on %s, %s with %j offers "%s"', (tab, status, order, offered) => {
  const row = { order: { id: 1, ...order }, invoice: status && { id: 2, status, canChange: true } }
  expect(
    getCentreButtons(row, tab)
      .map(({ mode }) => mode ?? 'detail')
      .join(' '),
  ).toBe(offered)
})
