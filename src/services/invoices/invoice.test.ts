import { InvoiceStatus } from '@/common/enums/invoice'

import { backEndAnswers } from '../testing/backEnd'
import { getFrontInvoicesOrdersMine } from './invoice'

test('a failed invoice that was to replace another one is a failed change; a row without an order is left out', async () => {
  const { InvoicingFailed, Invoiced, ChangingFailed } = InvoiceStatus
  const order = { id: 1 }
  backEndAnswers({
    totalPage: 1,
    result: [
      { order, invoice: { status: InvoicingFailed } },
      { order, invoice: { status: InvoicingFailed, originalInvoiceId: 4 } },
      { order, invoice: { status: Invoiced, originalInvoiceId: 4 } },
      { order },
      { order: null, invoice: { status: Invoiced } },
    ],
  })
  const query = { page: 1, perPage: 10, field: 'orderCreateTime', order: 'desc' } as const
  const { data } = await getFrontInvoicesOrdersMine(query)
  expect(data.result.map(({ invoice }) => invoice?.status)).toEqual([
    InvoicingFailed,
    ChangingFailed,
    Invoiced,
    undefined,
  ])
})
