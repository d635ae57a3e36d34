import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ScrollView } from 'react-native'
import { Provider } from 'react-redux'

import { getPx } from '@/common/pure/layout'
import { store } from '@/store/store'

import { Winners } from './Winners'

const winners = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ mobile: `138****000${index}`, reward: { name: '咖啡券' } }))

const show = (count: number) =>
  render(
    <Provider store={store}>
      <Winners winners={{ data: winners(count), failed: false, reload: jest.fn() }} />
    </Provider>,
  )

const scrollTo = ScrollView.prototype.scrollTo as jest.Mock
const rowsScrolledTo = () =>
  scrollTo.mock.calls.map(([{ y, animated }]) => [Math.round(y / getPx(100)), animated])
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

beforeEach(() => {
  jest.useFakeTimers()
  scrollTo.mockClear()
})
afterEach(() => jest.useRealTimers())

test('three winners stand still', () => {
  show(3)
  wait(4000)
  expect(screen.getAllByText('咖啡券')).toHaveLength(3)
  expect(scrollTo).not.toHaveBeenCalled()
})

test('four go round: from the copy of the first the list jumps back unseen, until it has gone', () => {
  show(4)
  wait(10_000)
  screen.unmount()
  wait(10_000)
  expect(rowsScrolledTo()).toEqual([...[1, 2, 3, 4].map((row) => [row, true]), [0, false], [1, true]])
})

test('after a drag it settles on the next row and goes on from there', () => {
  show(4)
  const size = { width: 0, height: getPx(800) }
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'scrollEndDrag', {
    nativeEvent: { contentOffset: { y: getPx(120) }, contentSize: size, layoutMeasurement: size },
  })
  wait(2000)
  expect(rowsScrolledTo().map(([row]) => row)).toEqual([2, 3])
})
