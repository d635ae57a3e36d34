import { act, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { store } from '@/store/store'

import { ActivityCountdown, ReceiveWindowCountdown } from './countdowns'

beforeEach(() => jest.useFakeTimers({ now: new Date('2025-03-05T10:00:00+08:00') }))
afterEach(() => jest.useRealTimers())

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

test('the strip counts to the start, then to the end, and then says that it is over', async () => {
  render(<ReceiveWindowCountdown start="2025-03-05 10:00:02" end="2025-03-06 11:01:03" />, { wrapper })
  expect(screen.getByText('2025-03-05 10:00:02开始抢券 还剩 00:00:02')).toBeTruthy()
  await pass(2000)
  expect(screen.getByText('2025-03-06 11:01:03结束抢券 还剩 1天01:01:01')).toBeTruthy()
  jest.setSystemTime(new Date('2025-03-07T00:00:00+08:00'))
  await pass(1000)
  expect(screen.getByText('领券结束，下次再来吧！')).toBeTruthy()
})

test('an activity at zero is asked for until its status changes', async () => {
  const reload = jest.fn(async () => {})
  const strip = (executeStatus: string) => (
    <ActivityCountdown
      activity={{
        id: '1',
        executeStatus,
        startTime: '',
        endTime: '2025-03-05 10:00:01',
        limitQuantityReached: false,
      }}
      reload={reload}
    />
  )
  render(strip('STARTED'), { wrapper })
  await pass(1000)
  expect(reload).toHaveBeenCalledTimes(1)
  screen.rerender(strip('STARTED'))
  await pass(1000)
  expect(reload).toHaveBeenCalledTimes(2)
  screen.rerender(strip('COMPLETE'))
  await pass(60_000)
  expect(reload).toHaveBeenCalledTimes(2)
  expect(screen.getByText('领券结束，下次再来吧')).toBeTruthy()
})
