import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'

import { PageContext } from '@/platform/navigation/PageHost'
import { instanceOf } from '@/platform/navigation/pageStack'
import { postCouponAfterSalesDetai } from '@/services/after-sale/afterSale'
import { getVirtualReasons } from '@/services/orders/reason'
import { store } from '@/store/store'

import type { Choice } from './ChoiceSheet'
import { CouponForm } from './CouponForm'

jest.mock('@/services/after-sale/afterSale')
jest.mock('@/services/orders/reason')
jest.mock('../../shared/CouponTicketCard', () => ({
  CouponTicketCard: ({ children }: { children: unknown }) => children,
}))
jest.mock('./ChoiceSheet', () => ({ ChoiceSheet: (props: SheetProps) => mockSheet(props) }))

interface SheetProps {
  choices: Choice[]
  onSubmit: (choice: Choice) => void
}

const mockSheet = ({ choices: [first], onSubmit }: SheetProps) =>
  first && <Text onPress={() => onSubmit(first)}>{first.name}</Text>

test('a number of coupons that still stands in its field is applied for', async () => {
  jest.mocked(getVirtualReasons).mockResolvedValue({ data: [{ id: 31, name: '买多了' }] } as never)
  const file = jest.mocked(postCouponAfterSalesDetai).mockReturnValue(new Promise(() => {}))
  const couponList = encodeURIComponent(JSON.stringify([{ definition: { id: 5, quantity: 9 } }]))
  const page = instanceOf({ name: 'page', params: { url: `/form?couponList=${couponList}` } })
  render(
    <Provider store={store}>
      <PageContext value={page}>
        <CouponForm orderId="7" />
      </PageContext>
    </Provider>,
  )
  await act(async () => {})
  fireEvent.press(screen.getByText('买多了'))
  const field = screen.getByLabelText('数量')
  fireEvent(field, 'focus')
  fireEvent.changeText(field, '3')
  await act(async () => void fireEvent.press(screen.getByText('提交')))
  expect(file.mock.calls).toMatchObject([[{ definitions: [{ id: 5, quantity: 3 }] }]])
})
