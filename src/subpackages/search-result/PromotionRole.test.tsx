import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import type { FixedPricePromotion } from '@/services/promotions/promotion'
import { store } from '@/store/store'

import { PromotionRole } from './PromotionRole'

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-05-01T09:58:30+08:00') }))
afterEach(() => jest.useRealTimers())

test('a fixed price counts down to its start, then to its end, and rests there', () => {
  const fixedPrice = {
    startTime: '2026-05-01 10:00:00',
    endTime: '2026-05-01 10:02:00',
    pageConfigInfo: { enableCountdown: true },
  } as FixedPricePromotion
  render(
    <Provider store={store}>
      <PromotionRole fixedPrice={fixedPrice} />
    </Provider>,
  )

  expect(screen.root).toHaveTextContent(/距活动开始仅剩00:01:30/)
  act(() => jest.advanceTimersByTime(90_000))
  expect(screen.root).toHaveTextContent(/距活动结束仅剩00:02:00/)
  act(() => jest.advanceTimersByTime(200_000))
  expect(screen.root).toHaveTextContent(/距活动结束仅剩00:00:00/)
})
