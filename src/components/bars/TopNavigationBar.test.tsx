import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { doubleTapTime } from '@/platform/device/doubleTap'
import { store } from '@/store/store'

import { TopNavigationBar } from './TopNavigationBar'

test('a double tap chooses one tab, although the bar has moved the next one under the finger', () => {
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
  const now = jest.spyOn(Date, 'now').mockReturnValue(0)
  fireEvent.press(screen.getByText('待收货'))
  fireEvent.press(screen.getByText('待评价'))
  now.mockReturnValue(doubleTapTime)
  fireEvent.press(screen.getByText('已完成'))
  expect(onItemClick.mock.calls.flat()).toEqual(['待收货', '已完成'])
})
