import { act, renderHook } from '@testing-library/react-native'
import { AxiosError } from 'axios'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { store } from '@/store/store'

import { useActivitySubsites } from './useActivitySubsites'

jest.mock('@/services/errorReporter')

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>

test('the malls of an activity are checked, although their list gets lost at first', async () => {
  jest.useFakeTimers()
  const getSubsites = jest.fn().mockRejectedValueOnce(new AxiosError('Network Error'))
  getSubsites.mockResolvedValue({ data: [{ id: 2 }] })
  const { result } = renderHook(() => useActivitySubsites(5, undefined, getSubsites), { wrapper })
  const checkSubsite = jest.fn()
  result.current.current = { checkSubsite }
  for (let second = 0; second < 5; second += 1) await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(checkSubsite.mock.calls).toEqual([[{ subsiteIds: [2] }]])
})
