let report = (failure: unknown): void => console.warn(failure)

/** `src/app` hands over the error reporter. */
export function onFailure(reporter: typeof report) {
  report = reporter
}

/** For what fails where nobody waits for it: it is heard of, and stops nothing else. */
export const reportFailure = (failure: unknown) => report(failure)
