import { act } from '@testing-library/react-native'
import { useState } from 'react'

import { backEndAnswers } from '@/services/testing/backEnd'
import { openHome } from '@/store/testing/openPage'

import { useRoundChoice } from './useRoundChoice'

test('the chosen day stays chosen when the one before it is over', async () => {
  backEndAnswers([])
  const days = ['2030-05-01', '2030-05-02', '2030-05-03'].map((startDate) => ({ startDate }))
  const shown = {} as { choice: ReturnType<typeof useRoundChoice>; offer: (dates: typeof days) => void }
  await openHome(function Home() {
    const [dates, setDates] = useState(days)
    shown.choice = useRoundChoice({ id: 1 }, dates)
    shown.offer = setDates
    return null
  })
  await act(async () => shown.choice.onDateIndexChange(1))
  await act(async () => shown.offer(days.slice(1)))
  expect(shown.choice.date).toBe(days[1])
})

test('whoever waits for a round to go on sale can choose it then', async () => {
  jest.useFakeTimers({ now: new Date('2030-05-01T10:00:00+08:00') })
  const round = { id: 7, startSalesTime: '2030-05-01 10:00:05', tickets: [{ id: 8, availableStock: 3 }] }
  backEndAnswers([{ ...round, availableStock: 3 }])
  const shown = {} as { choice: ReturnType<typeof useRoundChoice> }
  await openHome(function Home() {
    shown.choice = useRoundChoice({ id: 1 }, [{ startDate: '2030-05-01' }])
    return null
  })
  expect(shown.choice.round).toBeUndefined()
  await act(() => jest.advanceTimersByTimeAsync(5000))
  expect(shown.choice.round?.id).toBe(7)
  jest.useRealTimers()
})
