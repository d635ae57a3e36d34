import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { store } from '@/store/store'

import { calcStyles } from './calcStyles'
import { ControllerEnum, ProductListLayoutEnum as Layout } from './cardEnums'
import { CountdownToSale } from './CountdownToSale'
import { FormatedPrice } from './FormatedPrice'
import { ProductList } from './ProductList'

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>

afterEach(() => jest.useRealTimers())

test.each([
  [Layout.Card, 20, 354],
  [Layout.LineOfTwo, undefined, 182.5],
  [Layout.LineOfThree, 20, 112],
  [Layout.ScrollX, 20, 130],
])('in layout %d with a padding of %s, a card is %d wide', (layout, padding, width) => {
  expect(calcStyles(layout, { windowWidth: 375, padding }).card?.width).toBe(width)
})

test.each([
  [{ value: 12 }, '¥12'],
  [{ value: '12.5' }, '¥12.50'],
  [{ value: 9.999 }, '¥9.99'],
  [{ value: 12, mode: 'deleted' }, '¥12.00'],
  [{ value: 3.125, isWeight: true }, '¥3.125'],
] as const)('%j is priced %s', (price, text) => {
  render(<FormatedPrice {...price} />)
  expect(screen.queryByText(text)).not.toBeNull()
})

test('the count-down runs to the start, then to the end, and follows its goods', () => {
  jest.useFakeTimers({ now: new Date('2030-01-01T00:00:00+08:00') })
  const sale = (start?: string, end?: string) => (
    <CountdownToSale salesStartTime={start} salesEndTime={end} cardLayout={Layout.List} />
  )
  render(sale('2030-01-02 01:01:01'), { wrapper })
  expect(screen.queryByText('距开售 1天 01:01:01')).not.toBeNull()
  screen.rerender(sale('2030-01-01 00:00:02', '2030-01-01 00:01:01'))
  act(() => jest.advanceTimersByTime(2000))
  expect(screen.queryByText('距结束 00:00:59')).not.toBeNull()
  act(() => jest.advanceTimersByTime(59_000))
  expect(screen.queryByText(/距/)).toBeNull()
})

test('a card shows what its controller names, and its buy button does not open it', () => {
  const activityTags = [
    { code: 'BARGAIN', description: '砍价' },
    { code: 'timeLimit', description: '秒杀' },
  ]
  const good = {
    name: '可颂',
    goodsMvo: { salesPrice: { value: 12 }, marketPrice: { value: 20 }, stock: 0, activityTags },
  }
  const [onProductClick, onAddCartClick] = [jest.fn(), jest.fn()]
  render(
    <ProductList
      goods={[good]}
      controller={[ControllerEnum.Price, ControllerEnum.Buy]}
      {...{ onProductClick, onAddCartClick }}
    />,
    { wrapper },
  )
  expect(
    ['可颂', '¥12', '¥20.00', '砍价', '秒杀', '售罄'].filter((text) => screen.queryByText(text)),
  ).toEqual(['¥12', '秒杀', '售罄'])
  fireEvent.press(screen.getByLabelText('购买可颂'))
  expect(onAddCartClick.mock.calls).toEqual([[good]])
  expect(onProductClick).not.toHaveBeenCalled()
})
