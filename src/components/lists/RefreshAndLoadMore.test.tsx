import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type ReactNode, useEffect } from 'react'
import { Text } from 'react-native'
import { Provider } from 'react-redux'

import { store } from '@/store/store'

import { RefreshAndLoadMore } from './RefreshAndLoadMore'

const rows = ['一', '二', '三'].map((name) => <Text key={name}>{name}</Text>)

const draw = (totalPage: number, currentPage: number, onLoadMore = jest.fn(async () => undefined)) => {
  render(
    <Provider store={store}>
      <RefreshAndLoadMore totalPage={totalPage} currentPage={currentPage} onLoadMore={onLoadMore}>
        {rows}
      </RefreshAndLoadMore>
    </Provider>,
  )
  return onLoadMore
}

/** The finger lifts, or the list comes to rest, so far above its end. */
const end = (movement: 'scrollEndDrag' | 'momentumScrollEnd', left: number) =>
  act(async () => {
    fireEvent(screen.getByText('一'), movement, {
      nativeEvent: {
        contentOffset: { x: 0, y: 1000 - left },
        layoutMeasurement: { width: 390, height: 700 },
        contentSize: { width: 390, height: 1700 },
      },
    })
  })

test.each([
  ['near the end of the last page but one', 3, 2, 99, 1],
  ['too far above the end', 3, 2, 101, 0],
  ['at the end of the last page', 3, 3, 0, 0],
])('a drag that ends %s', async (_, totalPage, currentPage, left, loads) => {
  const onLoadMore = draw(totalPage, currentPage)
  await end('scrollEndDrag', left)
  expect(onLoadMore).toHaveBeenCalledTimes(loads)
})

test.each([
  ['that its drag did not reach', 800],
  ['that its drag had reached', 50],
])('a list that comes to rest at the end %s asks once', async (_, leftByDrag) => {
  const onLoadMore = draw(3, 2)
  await end('scrollEndDrag', leftByDrag)
  await end('momentumScrollEnd', 0)
  expect(onLoadMore).toHaveBeenCalledTimes(1)
})

test('a failed load leaves the way to try again', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue()
  const onLoadMore = draw(
    3,
    1,
    jest.fn(async () => Promise.reject(new Error('refused'))),
  )
  await act(async () => fireEvent.press(screen.getByText('查看更多')))
  await act(async () => fireEvent.press(screen.getByText('查看更多')))
  expect(onLoadMore).toHaveBeenCalledTimes(2)
  expect(warn).toHaveBeenCalledTimes(2)
})

test('what it shows stays mounted when one child becomes several', () => {
  const mounted = jest.fn()
  function Banner() {
    useEffect(() => void mounted(), [])
    return null
  }
  const list = (children: ReactNode) => (
    <Provider store={store}>
      <RefreshAndLoadMore totalPage={1} currentPage={1}>
        {children}
      </RefreshAndLoadMore>
    </Provider>
  )
  render(list(<Banner key="banner" />))
  screen.rerender(list([<Banner key="banner" />, ...rows]))
  expect(screen.getByText('三')).toBeTruthy()
  expect(mounted).toHaveBeenCalledTimes(1)
})

test('a list of one page has no foot', () => {
  draw(1, 1)
  expect(screen.getByText('三')).toBeTruthy()
  expect(screen.queryByText('没有更多')).toBeNull()
})
