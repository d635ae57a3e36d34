import { debounce, memoizeRequest, promiseDebounce, throttle2sec } from './callLimits'
import { pendingPromise } from './promises'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a second tap within two seconds does nothing, not even later', () => {
  const run = jest.fn()
  const tap = throttle2sec(run)
  tap('first')
  jest.advanceTimersByTime(500)
  tap('second')
  jest.advanceTimersByTime(1600)
  tap('third')
  expect(run.mock.calls).toEqual([['first'], ['third']])
})

test('a burst of calls runs once, after the last one', () => {
  const run = jest.fn()
  const call = debounce(run, 100)
  for (const value of [1, 2, 3]) {
    call(value)
    jest.advanceTimersByTime(50)
  }
  expect(run).not.toHaveBeenCalled()
  jest.advanceTimersByTime(50)
  expect(run.mock.calls).toEqual([[3]])
})

test('a debounced request answers the last caller, also with its failure', async () => {
  const check = promiseDebounce(async (name: string) => {
    if (name === 'taken') throw new Error(name)
    return name
  }, 100)
  const overtaken = jest.fn()
  void check('ta').then(overtaken)
  const last = check('taken')
  jest.advanceTimersByTime(100)
  await expect(last).rejects.toThrow('taken')
  expect(overtaken).not.toHaveBeenCalled()
})

test('callers share a request under way; after a failure the next one starts anew', async () => {
  const [answer, , fail] = pendingPromise()
  const request = jest.fn<Promise<void>, []>().mockReturnValueOnce(answer).mockResolvedValueOnce()
  const load = memoizeRequest(request)
  const both = Promise.allSettled([load(), load()])
  fail(new Error('offline'))
  expect(await both).toMatchObject([{ status: 'rejected' }, { status: 'rejected' }])
  await load()
  expect(request).toHaveBeenCalledTimes(2)
})
