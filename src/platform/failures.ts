let report = (failure: unknown): void => console.warn(failure)

/** `src/app` hands over the error reporter. */
export function onFailure(reporter: typeof report) {
  report = reporter
}

/** Reports the failure of work for which nothing waits. Everything else goes on. */
export const reportFailure = (failure: unknown) => report(failure)
