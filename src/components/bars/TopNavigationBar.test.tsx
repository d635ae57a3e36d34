import { fireEvent, render, screen } from '@testing-library/react-native'
import type { GestureResponderEvent } from 'react-native'
import { Provider } from 'react-redux'

import { doubleTapTime } from '@/platform/device/doubleTap'
import { tapWatchers } from '@/platform/device/taps'
import { store } from '@/store/store'

import { TopNavigationBar } from './TopNavigationBar'

const touch = () =>
  tapWatchers.onTouchStart?.({ nativeEvent: { pageX: 0, pageY: 0 } } as GestureResponderEvent)

test.each([
  ['a keyboard or a screen reader chooses each tab', () => {}, ['待收货', '待评价', '已完成']],
  ['a double tap chooses one tab, although the bar has moved the next one', touch, ['待收货', '已完成']],
])('%s', (_case, putFingerDown, chosen) => {
  const tabs = ['全部', '待付款', '待发货', '待收货', '待评价', '已完成'].map((title) => ({
    status: title,
    title,
  }))
  const onItemClick = jest.fn()
  render(
    <Provider store={store}>
      <TopNavigationBar tabs={tabs} onItemClick={onItemClick} />
    </Provider>,
  )
  const now = jest.spyOn(Date, 'now').mockReturnValue(10_000)
  const tap = (title: string) => {
    putFingerDown()
    fireEvent.press(screen.getByText(title))
  }
  tap('待收货')
  tap('待评价')
  now.mockReturnValue(10_000 + doubleTapTime)
  tap('已完成')
  expect(onItemClick.mock.calls.flat()).toEqual(chosen)
})
