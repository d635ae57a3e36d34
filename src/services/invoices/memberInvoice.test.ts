import { InvoiceStatus } from '@/common/enums/invoice'

import { askQuietly, client, inQuiet } from '../client'
import { backEndAnswers } from '../testing/backEnd'
import { getInvoiceDetailByOriginalInvoiceId } from './memberInvoice'

test.each([
  [{ id: 7 }, 7, InvoiceStatus.InvoicingFailed],
  [{ id: 7, originalInvoiceId: 4 }, 4, InvoiceStatus.ChangingFailed],
])('the latest invoice of %j is that of its chain', async (invoice, first, status) => {
  const calls = backEndAnswers({ ...invoice, status: InvoiceStatus.InvoicingFailed })
  const { data } = await getInvoiceDetailByOriginalInvoiceId(7)
  expect(calls.map(({ line }) => line)).toEqual([
    'GET /NUBRA-INVOICE/front/invoices/7',
    `GET /NUBRA-INVOICE/front/invoices/by_original_invoice_id?original_invoice_id=${first}`,
  ])
  expect(data.status).toBe(status)
})

test('a form that can do without it is covered by neither call', async () => {
  backEndAnswers({ id: 7 })
  const ask = jest.spyOn(client, 'get')
  await askQuietly(() => getInvoiceDetailByOriginalInvoiceId(7))
  const quiet: unknown = expect.objectContaining(inQuiet)
  expect(ask.mock.calls.map(([, options]) => options)).toEqual([quiet, quiet])
})
