import { act, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { store } from '@/store/store'

import { CountDown } from './CountDown'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
const wait = (milliseconds: number) => act(() => void jest.advanceTimersByTime(milliseconds))

test.each([
  [3000, 4000, 1],
  [-5000, 1000, 1],
  [0, 60_000, 0],
])(
  'with %d ms left, after %d ms it has asked for %d reloads, and a reload brings no further one',
  (remaining, time, reloads) => {
    const onOver = jest.fn()
    render(<CountDown label="还剩" remaining={remaining} loadedAt={Date.now()} onOver={onOver} />, {
      wrapper,
    })
    wait(time - 1)
    expect(onOver).not.toHaveBeenCalled()
    wait(1)
    expect(onOver).toHaveBeenCalledTimes(reloads)
    screen.rerender(<CountDown label="还剩" remaining={-1} loadedAt={Date.now()} onOver={onOver} />)
    wait(10_000)
    expect(onOver).toHaveBeenCalledTimes(reloads)
    expect(screen.getByText('还剩 0 天 00 时 00 分 00 秒')).toBeTruthy()
  },
)
