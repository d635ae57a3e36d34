/** Without a time, the rest runs in the next turn of the event loop. */
export const sleep = (milliseconds = 0) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds))

/** A promise that somebody else settles. */
export function pendingPromise<Value = void>() {
  let resolve!: (value: Value | PromiseLike<Value>) => void
  let reject!: (reason?: unknown) => void
  const promise = new Promise<Value>((fulfil, refuse) => {
    resolve = fulfil
    reject = refuse
  })
  return [promise, resolve, reject] as const
}
