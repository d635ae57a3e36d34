import { act, renderHook } from '@testing-library/react-native'

import { ActivitiesExecuteStatus as Status } from '@/common/enums/game'

import { useGameStart } from './useGameStart'

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

test('a game that was opened too early is loaded anew until it has started', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-08T09:59:00+08:00') })
  const reload = jest.fn()
  const coming = { executeStatus: Status.NotStarted, startTime: '2026-03-08 10:00:00' }
  const { rerender } = await renderHook((data: typeof coming) => useGameStart({ data, reload }), {
    initialProps: coming,
  })
  await pass(59_999)
  expect(reload).not.toHaveBeenCalled()
  await pass(1)
  expect(reload).toHaveBeenCalledTimes(1)

  // The server's clock is behind: its answer says the same again.
  await rerender({ ...coming })
  await pass(1000)
  expect(reload).toHaveBeenCalledTimes(2)

  await rerender({ ...coming, executeStatus: Status.Started })
  await pass(60_000)
  expect(reload).toHaveBeenCalledTimes(2)
})
