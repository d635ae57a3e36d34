import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { ActionButtonType } from '@/common/enums/setting'
import { store } from '@/store/store'

import type { ActionButton } from './buttons'
import FixedButtonGroup from './FixedButtonGroup'

const { Cart, Contact, OrdersList, ToTop } = ActionButtonType
const buttons = (...types: ActionButtonType[]): ActionButton[] => types.map((type) => ({ type }))
const group = (entities: ActionButton[], scrollTop = 0) => (
  <Provider store={store}>
    <FixedButtonGroup config={{ entities, staticEntities: buttons(ToTop) }} scrollTop={scrollTop} />
  </Provider>
)
const names = () =>
  screen.queryAllByRole('button').map(({ props }) => props['aria-label'] ?? props.accessibilityLabel)

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('two buttons stand in a column, and the way to the top joins them far down the page', () => {
  const { rerender } = render(group(buttons(Cart, OrdersList)))
  expect(names()).toEqual(['购物车', '订单列表'])
  rerender(group(buttons(Cart, OrdersList), 5000))
  expect(names()).toEqual(['回到顶部', '购物车', '订单列表'])
})

test('three buttons hide behind a menu, which closes by itself', () => {
  render(group(buttons(Cart, OrdersList, Contact)))
  expect(names()).toEqual(['快捷菜单'])
  fireEvent.press(screen.getByLabelText('快捷菜单'))
  screen.getByText('购物车')
  // It closes, and then the movement ends.
  act(() => jest.advanceTimersByTime(6000))
  act(() => jest.advanceTimersByTime(1000))
  expect(screen.queryByText('购物车')).toBeNull()
})
