import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'

import { PageContext } from '@/platform/navigation/PageHost'
import { instanceOf } from '@/platform/navigation/pageStack'
import { showToast } from '@/platform/overlays/toast'
import { postCouponAfterSalesDetai } from '@/services/after-sale/afterSale'
import { getVirtualReasons } from '@/services/orders/reason'
import { store } from '@/store/store'

import type { Choice } from './ChoiceSheet'
import { CouponForm } from './CouponForm'

jest.mock('@/platform/overlays/toast')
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

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const file = jest.mocked(postCouponAfterSalesDetai)

async function fillIn() {
  jest.mocked(getVirtualReasons).mockResolvedValue({ data: [{ id: 31, name: '买多了' }] } as never)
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
}

const submit = () => act(async () => void fireEvent.press(screen.getByText('提交')))

test('a number of coupons that still stands in its field is applied for', async () => {
  file.mockReturnValue(new Promise(() => {}))
  await fillIn()
  const field = screen.getByLabelText('数量')
  fireEvent(field, 'focus')
  fireEvent.changeText(field, '3')
  await submit()
  expect(file.mock.calls).toMatchObject([[{ definitions: [{ id: 5, quantity: 3 }] }]])
})

test('an application whose answer does not name it is no failure', async () => {
  file.mockResolvedValue({ data: null } as never)
  await fillIn()
  await submit()
  expect(jest.mocked(showToast).mock.calls).toMatchObject([[{ title: '售后申请提交成功，请等待客服审核' }]])
})
