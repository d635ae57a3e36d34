import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { SplashContentType } from '@/common/enums/splash'
import { store } from '@/store/store'

import { Splash } from './Splash'

jest.mock('@/session/tracking/tracker')
jest.mock('@/platform/media/video', () => ({ VideoPlayer: () => null }))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  [3, ['跳过 3', '跳过 2', '跳过 1'], 3],
  [undefined, ['跳过'], 0],
  [null, ['跳过', '跳过', '跳过', '跳过'], Infinity],
])('an advert with a count-down of %s closes by itself in time', (countdown, labels, closesAfter) => {
  const onClose = jest.fn()
  render(
    <Provider store={store}>
      <Splash
        config={{ countdown }}
        type={SplashContentType.Picture}
        splashId={1}
        onPress={jest.fn()}
        onClose={onClose}
      />
    </Provider>,
  )
  labels.forEach((label, seconds) => {
    expect(screen.getByText(label)).toBeTruthy()
    expect(onClose).toHaveBeenCalledTimes(seconds < closesAfter ? 0 : 1)
    act(() => jest.advanceTimersByTime(1000))
  })
  expect(onClose).toHaveBeenCalledTimes(closesAfter === Infinity ? 0 : 1)
})
