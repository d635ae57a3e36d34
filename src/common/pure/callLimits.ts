const DEFAULT_WAIT = 500

/** Drops the calls that come within `wait` milliseconds of the last one that ran, such as a second tap. */
export function throttle<Arguments extends unknown[]>(
  run: (...values: Arguments) => unknown,
  wait = DEFAULT_WAIT,
) {
  let last = -Infinity
  return (...values: Arguments): void => {
    const now = performance.now()
    if (now - last < wait) return
    last = now
    run(...values)
  }
}

export const throttle2sec = <Arguments extends unknown[]>(run: (...values: Arguments) => unknown) =>
  throttle(run, 2000)

/** Runs once the calls have stopped for `wait` milliseconds, with the arguments of the last one. */
export function debounce<Arguments extends unknown[]>(
  run: (...values: Arguments) => unknown,
  wait = DEFAULT_WAIT,
) {
  let timer: ReturnType<typeof setTimeout> | undefined
  return (...values: Arguments): void => {
    clearTimeout(timer)
    timer = setTimeout(() => run(...values), wait)
  }
}

/** As `debounce`, for a caller who waits for the result. The promise of a call that was overtaken never settles. */
export function promiseDebounce<Arguments extends unknown[], Result>(
  run: (...values: Arguments) => Promise<Result>,
  wait = DEFAULT_WAIT,
) {
  const start = debounce(
    (settle: (result: Promise<Result>) => void, values: Arguments) => settle(run(...values)),
    wait,
  )
  return (...values: Arguments) => new Promise<Result>((resolve) => start(resolve, values))
}

/** Callers who come while a request is under way share its promise. */
export function memoizeRequest<Result>(request: () => Promise<Result>) {
  let pending: Promise<Result> | undefined
  return () =>
    (pending ??= request().finally(() => {
      pending = undefined
    }))
}
