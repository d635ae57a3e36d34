import { InvoiceContentType, InvoiceTitleType, InvoiceType } from '@/common/enums/invoice'

import { backEndAnswers } from '../testing/backEnd'
import { putReceiptsInvoice } from './posReceipt'

test('a changed invoice is found by its receipt and its own id, and tells the kind of its buyer', async () => {
  const calls = backEndAnswers()
  await putReceiptsInvoice({
    orderId: 31,
    id: 8,
    invoiceType: InvoiceType.Normal,
    content: InvoiceContentType.ProductDetail,
    buyer: { invoiceTitleType: InvoiceTitleType.Company, name: '澜枫商贸', email: 'a@mall.example' },
  })
  expect(calls).toMatchObject([
    {
      line: 'PUT /NUBRA-POS-RECEIPT/front/pos_receipts/31/invoice/8',
      body: { order_id: 31, buyer: { type: 'COMPANY', name: '澜枫商贸' } },
    },
  ])
})
