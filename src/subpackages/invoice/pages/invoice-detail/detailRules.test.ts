import { InvoiceStatus } from '@/common/enums/invoice'
import { OrderStatus } from '@/common/enums/order'
import type { InvoicedOrder } from '@/services/invoices/invoice'

import { getDetailButtons, getHeader, getSteps } from './detailRules'

const { NotInvoiced, ChangingFailed, Changed, RedFlushed } = InvoiceStatus
const signed = { orderStatus: OrderStatus.SignedIn }

test.each<[InvoiceStatus, Partial<InvoicedOrder>, (string | undefined)[]]>([
  [NotInvoiced, {}, ['未开票', '温馨提示', '+--', 'Edit']],
  [NotInvoiced, signed, ['开票中', undefined, '++-', '']],
  [NotInvoiced, { invoiceAmount: 0 }, ['未开票', undefined, '++', '']],
  [ChangingFailed, signed, ['开票失败', '开票失败原因', '++-', 'ChangeFailAply']],
  [Changed, { changeInvoiceAmount: 0 }, ['已换开', undefined, '+++', 'email']],
  [RedFlushed, signed, [undefined, undefined, '', '']],
])('%s for an order with %j', (status, differences, told) => {
  const order = {
    id: 1,
    orderStatus: OrderStatus.Paid,
    invoiceAmount: 12.5,
    changeInvoiceAmount: 12.5,
    ...differences,
  }
  const shown = { order, invoice: { id: 2, status, canChange: true } }
  const { name, tip } = getHeader(shown)
  const steps = getSteps(status, order).map(({ isLit }) => (isLit ? '+' : '-'))
  const buttons = getDetailButtons(shown, true).map(({ mode }) => mode ?? 'email')
  expect([name, tip?.title, steps.join(''), buttons.join(' ')]).toEqual(told)
})

test('an order without an invoice has nothing under way, and can get one', () => {
  const shown = { order: { id: 1, ...signed, invoiceAmount: 12.5 } }
  expect(getHeader(shown)).toMatchObject({ name: '未开票', amount: 12.5 })
  expect(getDetailButtons(shown, true)).toEqual([{ label: '申请补开', mode: 'Apply' }])
})
