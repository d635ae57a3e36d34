import { act } from '@testing-library/react-native'

import { pendingPromise } from '../pure/promises'

/** Calls whose answers come when the test gives them. */
export function openCalls<Result>() {
  const calls: {
    signal?: AbortSignal
    answer: (result: Result) => Promise<void>
    fail: () => Promise<void>
  }[] = []
  const call = (signal?: AbortSignal) => {
    const [promise, resolve, reject] = pendingPromise<Result>()
    calls.push({
      signal,
      answer: (result) => act(async () => resolve(result)),
      fail: () => act(async () => reject(new Error('refused'))),
    })
    return promise
  }
  return { calls, call }
}
