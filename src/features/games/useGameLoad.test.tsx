import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { isAskedQuietly } from '@/services/client'
import { store } from '@/store/store'

import { useGameLoad } from './useGameLoad'

jest.mock('@/services/errorReporter')

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>

test('what has come once is read again without a word, and what has not says why', async () => {
  const wasQuiet: boolean[] = []
  const { result } = renderHook(
    () =>
      useGameLoad(async () => {
        wasQuiet.push(isAskedQuietly())
        if (wasQuiet.length === 1) throw new Error('lost')
        return 'chances'
      }),
    { wrapper },
  )
  await act(async () => {})
  for (let taps = 0; taps < 2; taps++) await act(() => result.current.reload())
  expect(wasQuiet).toEqual([false, false, true])
})
