import { InvoiceStatus } from '@/common/enums/invoice'

import { backEndAnswers } from '../testing/backEnd'
import { getFrontInvoicesOrdersMine } from './invoice'

test('a failed invoice that was to replace another one is a failed change', async () => {
  const { InvoicingFailed, Invoiced, ChangingFailed } = InvoiceStatus
  backEndAnswers({
    totalPage: 1,
    result: [
      { invoice: { status: InvoicingFailed } },
      { invoice: { status: InvoicingFailed, originalInvoiceId: 4 } },
      { invoice: { status: Invoiced, originalInvoiceId: 4 } },
      {},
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
