import { fireEvent, screen } from '@testing-library/react-native'

import { InvoiceStatus } from '@/common/enums/invoice'
import { getPosReceiptsMine } from '@/services/receipts/posReceipt'
import { MEMBER_SAVE } from '@/store/slices/member'
import { dispatch } from '@/store/store'
import { openPage } from '@/store/testing/openPage'

import { ReceiptsToInvoice } from './ReceiptsToInvoice'

jest.mock('@/services/receipts/posReceipt')

const receipt = (id: number, invoiceStatus: InvoiceStatus) => ({
  id,
  posReceiptNo: `XP${id}`,
  invoice: { id: id + 100, invoiceStatus, enable: true },
})

const invoiced = Array.from({ length: 10 }, (_, index) => receipt(index + 1, InvoiceStatus.Invoiced))

async function openWith(pages: ReturnType<typeof receipt>[][]) {
  dispatch({ type: MEMBER_SAVE, payload: { id: 1, userSession: 'session' } })
  jest
    .mocked(getPosReceiptsMine)
    .mockReset()
    .mockImplementation(
      async ({ page = 1 }) => ({ data: { result: pages[page - 1], totalPage: pages.length } }) as never,
    )
  await openPage('/receipts', () => <ReceiptsToInvoice supportScanCodeForInvoicing={false} />)
}

test('the receipts to invoice are found behind a page of invoiced ones, and their end is told', async () => {
  await openWith([
    invoiced,
    [receipt(11, InvoiceStatus.Invoicing), receipt(12, InvoiceStatus.InvoicingFailed)],
  ])
  await screen.findByText('XP12')
  expect(screen.queryAllByText(/^XP/)).toHaveLength(1)
  screen.getByText('没有更多了')
})

test('hundreds of invoiced receipts are looked through a few pages at a time', async () => {
  await openWith([...Array.from({ length: 7 }, () => invoiced), [receipt(71, InvoiceStatus.InvoicingFailed)]])
  const more = await screen.findByText('查看更多')
  expect(getPosReceiptsMine).toHaveBeenCalledTimes(5)
  fireEvent.press(more)
  await screen.findByText('XP71')
})
