type Task<Result> = () => Result | Promise<Result>

/** For each key that has work: the end of its line, and the task of `asyncLast` that waits in it. */
const lines = new Map<unknown, Promise<unknown>>()
const waiting = new Map<unknown, { task: Task<unknown>; result: Promise<unknown> }>()

/** The tasks of one key run one after another, in the order of the calls. One that fails stops no other. */
function asyncWait<Result>(task: Task<Result>, key: unknown): Promise<Result> {
  const result = lines.get(key)?.then(task) ?? Promise.resolve().then(task)
  const leave = () => void (lines.get(key) === end && lines.delete(key))
  const end: Promise<void> = result.then(leave, leave)
  lines.set(key, end)
  return result
}

/**
 * The tasks of one key never overlap, and the latest always runs. One that is overtaken while it waits is skipped:
 * its caller gets the result of the task that took its place.
 */
function asyncLast<Result>(task: Task<Result>, key: unknown): Promise<Result> {
  const place = waiting.get(key) ?? {
    task,
    result: asyncWait((): unknown => {
      waiting.delete(key)
      return place.task()
    }, key),
  }
  place.task = task
  waiting.set(key, place)
  return place.result as Promise<Result>
}

/** A task is dropped while its key has work. */
const asyncOne = async <Result>(task: Task<Result>, key: unknown) =>
  lines.has(key) ? undefined : asyncWait(task, key)

/** Resolves once the key has no work left, however much joins it meanwhile. */
async function idle(key: unknown) {
  while (lines.has(key)) await lines.get(key)
}

/** Orders asynchronous tasks by a key, which may be any value and is compared by identity. */
export const asyncGate = { asyncWait, asyncLast, asyncOne, idle }
