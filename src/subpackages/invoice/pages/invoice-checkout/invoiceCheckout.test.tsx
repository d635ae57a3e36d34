import { act, fireEvent, screen } from '@testing-library/react-native'

import { ResponseCheckoutInvoiceShowStatus } from '@/common/enums/order'
import { getCurrentPages } from '@/platform/navigation/router'
import { getFrontInvoicesMine, getInvoiceConfig } from '@/services/invoices/memberInvoice'
import { backEndAnswers } from '@/services/testing/backEnd'
import { CHECKOUT_SAVE } from '@/store/slices/checkout'
import { INTERNAL_PURCHASE_CHECKOUT_SAVE } from '@/store/slices/internalPurchase'
import { dispatch, getState } from '@/store/store'
import { openPage } from '@/store/testing/openPage'

import InvoiceCheckout from '.'

jest.mock('@/components/richText/RichTextPlus', () => ({ RichTextPlus: () => null }))
jest.mock('@/services/invoices/memberInvoice')
jest.mock('../../withInvoicePage', () => ({ withInvoicePage: (Page: unknown) => Page }))

const form = 'subpackages/invoice/pages/invoice-checkout/index'

test('a paper invoice of an internal purchase needs no e-mail address, and leaves the other checkout alone', async () => {
  backEndAnswers(null)
  jest.mocked(getInvoiceConfig).mockResolvedValue({ data: { invoicingEmailRequired: true } } as never)
  jest
    .mocked(getFrontInvoicesMine)
    .mockResolvedValue({ data: { result: [{ buyer: { name: '林夏', email: 'linxia' } }] } } as never)
  const invoice = { showStatus: ResponseCheckoutInvoiceShowStatus.NoNeedForPaper, newInvoiceType: 'PAPER' }
  const checkout = { invoice, carts: [], payModes: [], payableAmount: 0 }
  dispatch({ type: CHECKOUT_SAVE, payload: checkout })
  dispatch({ type: INTERNAL_PURCHASE_CHECKOUT_SAVE, payload: checkout })
  await openPage(`/${form}?activityType=internal-purchase&pageName=myCheckout`, InvoiceCheckout)

  const confirm = await screen.findByText('确定')
  expect(screen.queryByLabelText('收票人邮箱')).toBeNull()
  await act(async () => void fireEvent.press(confirm))

  expect(getState().internalPurchase.checkout?.invoice).toMatchObject({ ...invoice, name: '林夏' })
  expect(getState().checkout.entity?.invoice).toEqual(invoice)
  expect(getCurrentPages().at(-1)?.route).toBe('pages/home/index')
})
