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
