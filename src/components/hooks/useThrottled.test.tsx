import { act, fireEvent, screen } from '@testing-library/react-native'
import { memo, useState } from 'react'
import { Text } from 'react-native'

import { openHome } from '@/store/testing/openPage'

import { useThrottled } from './useThrottled'

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a throttled handler drops quick taps and sees the latest state, also under memo', async () => {
  const Counter = memo(function Counter() {
    const [count, setCount] = useState(0)
    return <Text onPress={useThrottled(() => setCount(count + 1))}>{`count ${count}`}</Text>
  })
  await openHome(() => <Counter />)
  for (const pause of [100, 500, 0]) {
    fireEvent.press(screen.getByText(/count/))
    await wait(pause)
  }
  expect(screen.getByText('count 2')).toBeTruthy()
})
