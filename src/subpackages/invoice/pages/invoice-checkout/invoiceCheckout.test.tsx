import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { ResponseCheckoutInvoiceShowStatus } from '@/common/enums/order'
import { AppNavigator } from '@/platform/navigation/AppNavigator'
import { installAppConfig } from '@/platform/navigation/pageTable'
import { getCurrentPages, navigateTo } from '@/platform/navigation/router'
import { getFrontInvoicesMine, getInvoiceConfig } from '@/services/invoices/memberInvoice'
import { backEndAnswers } from '@/services/testing/backEnd'
import { CHECKOUT_SAVE } from '@/store/slices/checkout'
import { INTERNAL_PURCHASE_CHECKOUT_SAVE } from '@/store/slices/internalPurchase'
import { dispatch, getState, store } from '@/store/store'

import InvoiceCheckout from '.'

jest.mock('@/components/richText/RichTextPlus', () => ({ RichTextPlus: () => null }))
jest.mock('@/services/invoices/memberInvoice')
jest.mock('../../withInvoicePage', () => ({ withInvoicePage: (Page: unknown) => Page }))

const home = 'pages/home/index'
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
  installAppConfig({
    pages: {
      [home]: { window: {}, load: async () => ({ default: () => null }) },
      [form]: { window: {}, load: async () => ({ default: InvoiceCheckout }) },
    },
    tabBar: { list: [{ pagePath: home }] },
    window: {},
  })
  render(
    <Provider store={store}>
      <AppNavigator />
    </Provider>,
  )
  await act(async () => {})
  await act(() => navigateTo({ url: `/${form}?activityType=internal-purchase&pageName=myCheckout` }))

  const confirm = await screen.findByText('确定')
  expect(screen.queryByLabelText('收票人邮箱')).toBeNull()
  await act(async () => void fireEvent.press(confirm))

  expect(getState().internalPurchase.checkout?.invoice).toMatchObject({ ...invoice, name: '林夏' })
  expect(getState().checkout.entity?.invoice).toEqual(invoice)
  expect(getCurrentPages().at(-1)?.route).toBe(home)
})
