import { act, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { store } from '@/store/store'

import { CountDown } from './CountDown'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

test('it counts to the end, and asks until there is another one', async () => {
  const onOver = jest.fn()
  render(<CountDown label="还剩" endsAt={Date.now() + 3000} onOver={onOver} />, { wrapper })
  expect(screen.getByText('还剩 0 天 00 时 00 分 03 秒')).toBeTruthy()
  await wait(2999)
  expect(onOver).not.toHaveBeenCalled()
  await wait(1001)
  expect(onOver).toHaveBeenCalledTimes(2)
  expect(screen.getByText('还剩 0 天 00 时 00 分 00 秒')).toBeTruthy()
  screen.rerender(<CountDown label="还剩" endsAt={Date.now() + 90_000} onOver={onOver} />)
  await wait(60_000)
  expect(onOver).toHaveBeenCalledTimes(2)
})
