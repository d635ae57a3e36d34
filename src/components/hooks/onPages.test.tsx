import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { memo, type ReactNode, useState } from 'react'
import { Text } from 'react-native'

import { sleep } from '@/common/pure/promises'
import { AppNavigator } from '@/platform/navigation/AppNavigator'
import { usePageEvents } from '@/platform/navigation/PageHost'
import { installAppConfig } from '@/platform/navigation/pageTable'
import { navigateBack, navigateTo } from '@/platform/navigation/router'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'

import { type Action, useAction } from './useAction'
import { useDeadline } from './useDeadline'
import { useThrottled } from './useThrottled'

const other = '/subpackages/other/index'
const OtherPage = () => <Text testID="query">{JSON.stringify(usePageQuery())}</Text>

async function openHome(Home: () => ReactNode) {
  installAppConfig({
    pages: {
      'pages/home/index': { window: {}, load: async () => ({ default: Home }) },
      'subpackages/other/index': { window: {}, load: async () => ({ default: OtherPage }) },
    },
    tabBar: { list: [{ pagePath: 'pages/home/index' }] },
    window: {},
  })
  render(<AppNavigator />)
  await act(async () => {})
}

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))
const leave = (url = other) => act(() => navigateTo({ url }))
const comeBack = () => act(() => navigateBack())

let home: (() => ReactNode) | undefined
const Home = () => home?.()
const open = (draw: () => ReactNode) => {
  home = draw
  return openHome(Home)
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

describe('an action', () => {
  async function openAction(work: () => unknown, onFailure?: () => void) {
    const shown = {} as { action: Action }
    await open(() => void (shown.action = useAction(work, onFailure)))
    return shown
  }

  test('that is slow sends one request for five taps, and is free again afterwards', async () => {
    const request = jest.fn(() => sleep(3000))
    const shown = await openAction(request)
    act(() => void [shown.action.run(), shown.action.run()])
    for (let tap = 3; tap <= 5; tap++) {
      await wait(900)
      await act(shown.action.run)
    }
    expect(request).toHaveBeenCalledTimes(1)
    expect(shown.action.running).toBe(true)

    await wait(300)
    expect(shown.action.running).toBe(false)
    act(() => void shown.action.run())
    expect(request).toHaveBeenCalledTimes(2)
  })

  test('that fails tells so, and can be tried again', async () => {
    const onFailure = jest.fn()
    const shown = await openAction(() => Promise.reject(new Error('sold out')), onFailure)
    await act(shown.action.run)
    await act(shown.action.run)
    expect(onFailure.mock.calls).toEqual([[new Error('sold out')], [new Error('sold out')]])
  })

  test('that has left its page stays locked until the page shows again', async () => {
    const order = jest.fn(() => navigateTo({ url: other }))
    const shown = await openAction(order)
    await act(shown.action.run)
    await act(shown.action.run)
    expect(order).toHaveBeenCalledTimes(1)
    expect(shown.action.running).toBe(true)
    await comeBack()
    expect(shown.action.running).toBe(false)
  })
})

describe('a count-down', () => {
  async function openDeadline(duration: number) {
    const end = Date.now() + duration
    const drawn: number[] = []
    const onEnd = jest.fn()
    await open(() => void drawn.push(useDeadline(end, onEnd)))
    return { drawn, onEnd }
  }

  test('rests on a hidden page, is right at the return, and ends once, also unseen', async () => {
    const { drawn, onEnd } = await openDeadline(9500)
    await wait(1500)
    expect(drawn.at(-1)).toBe(8000)
    await leave()
    const drawings = drawn.length
    await wait(4000)
    expect(drawn).toHaveLength(drawings)
    await comeBack()
    expect(drawn.at(-1)).toBe(4000)

    await leave()
    await wait(3999)
    expect(onEnd).not.toHaveBeenCalled()
    await wait(1)
    expect(onEnd).toHaveBeenCalledTimes(1)
    await comeBack()
    expect(drawn.at(-1)).toBe(0)
    expect(onEnd).toHaveBeenCalledTimes(1)
  })

  test('with one step to an end in two months sets no timer that a phone would fire at once', async () => {
    const end = Date.now() + 60 * 24 * 60 * 60 * 1000
    const timers = jest.spyOn(globalThis, 'setTimeout')
    await open(() => void useDeadline(end, undefined, Number.MAX_SAFE_INTEGER))
    const longest = Math.max(...timers.mock.calls.map(([, delay = 0]) => delay))
    timers.mockRestore()
    expect(longest).toBeLessThan(2 ** 31)
  })

  test('goes by the clock of a phone that has slept', async () => {
    const { onEnd } = await openDeadline(60_000)
    jest.setSystemTime(Date.now() + 90_000)
    await wait(1000)
    expect(onEnd).toHaveBeenCalledTimes(1)
  })

  test('that was over before it began tells no end', async () => {
    const { drawn, onEnd } = await openDeadline(-1)
    await wait(2000)
    expect(drawn.at(-1)).toBe(0)
    expect(onEnd).not.toHaveBeenCalled()
  })
})

test('a throttled handler drops quick taps and sees the latest state, also under memo', async () => {
  const Counter = memo(function Counter() {
    const [count, setCount] = useState(0)
    return <Text onPress={useThrottled(() => setCount(count + 1))}>{`count ${count}`}</Text>
  })
  await open(() => <Counter />)
  for (const pause of [100, 500, 0]) {
    fireEvent.press(screen.getByText(/count/))
    await wait(pause)
  }
  expect(screen.getByText('count 2')).toBeTruthy()
})

test('each component hears once that its page shows, however late it comes', async () => {
  const told: string[] = []
  function Block({ name }: { name: string }) {
    usePageEvents({ show: () => told.push(name) })
    return null
  }
  let add: (name: string) => void
  await open(() => {
    const [names, setNames] = useState(['early'])
    add = (name) => setNames([...names, name])
    return names.map((name) => <Block key={name} name={name} />)
  })
  act(() => add('late'))
  await leave()
  act(() => add('hidden'))
  expect(told).toEqual(['early', 'late'])
  await comeBack()
  expect(told).toEqual(['early', 'late', 'early', 'late', 'hidden'])
})

test.each([
  [pageUrl(other, { name: 'H&M 100% 专场#1', id: 0, none: null }), { name: 'H&M 100% 专场#1', id: '0' }],
  [
    pageUrl(`${other}?tab=a%26b`, { url: 'https://a.example/?q=%26+=' }),
    { tab: 'a&b', url: 'https://a.example/?q=%26+=' },
  ],
  [pageUrl(other, { cut: '🎁🎁'.slice(0, 3) }), { cut: '🎁\uFFFD' }],
  [`${other}?name=100%`, { name: '100%' }],
])('the page at %s reads its values as they were sent', async (url, values) => {
  await open(() => null)
  await leave(url)
  expect(JSON.parse(screen.getByTestId('query').props.children)).toEqual(values)
})
