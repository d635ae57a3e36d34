import { act } from '@testing-library/react-native'

import { sleep } from '@/common/pure/promises'
import { comeBack, leave, openHome } from '@/store/testing/openPage'

import { useAfterLoad } from './useAfterLoad'
import { type Load, useLoad } from './useLoad'

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('what an answer leads to waits for its page, and follows once', async () => {
  const follow = jest.fn()
  const shown = {} as { load: Load<string> }
  await openHome(() => {
    shown.load = useLoad(() => sleep(1000).then(() => 'answer'))
    useAfterLoad(shown.load, follow)
    return null
  })
  await leave()
  await wait(1000)
  expect(shown.load.data).toBe('answer')
  expect(follow).not.toHaveBeenCalled()
  await comeBack()
  await leave()
  await comeBack()
  expect(follow.mock.calls).toEqual([['answer']])
})
