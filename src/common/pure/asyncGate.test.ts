/*
 * Checks how the gate orders, skips and drops tasks, with promises that the tests control. The
 * gate keeps its lines for the whole module, so each test uses keys of its own.
 */
import { asyncGate } from './asyncGate'
import { pendingPromise, sleep } from './promises'

test('of the tasks that come while one runs, only the latest runs, and only afterwards', async () => {
  const [slow, finish] = pendingPromise<string>()
  const [skipped, latest] = [jest.fn(() => 'skipped'), jest.fn(() => 'latest')]
  const first = asyncGate.asyncLast(() => slow, 'note')
  // Lets the first task start and give up its waiting place. Otherwise the next calls would
  // overtake it and it would never run.
  await sleep()
  const others = [asyncGate.asyncLast(skipped, 'note'), asyncGate.asyncLast(latest, 'note')]
  expect(await asyncGate.asyncLast(() => 'free', 'other note')).toBe('free')
  expect(latest).not.toHaveBeenCalled()
  finish('first')
  // The caller of the skipped task gets 'latest' too, because both calls share one place.
  expect(await Promise.all([first, ...others])).toEqual(['first', 'latest', 'latest'])
  expect(skipped).not.toHaveBeenCalled()
})

test('a failure reaches its own caller and holds nobody up', async () => {
  const failing = asyncGate.asyncWait(() => Promise.reject(new Error('no')), 'line')
  const next = asyncGate.asyncWait(() => 'next', 'line')
  await expect(failing).rejects.toThrow('no')
  expect(await next).toBe('next')
})

test('a second start is dropped while the first runs, and taken once it has ended', async () => {
  const draw = jest.fn(() => sleep())
  void asyncGate.asyncOne(draw, 'draw')
  await asyncGate.asyncOne(draw, 'draw')
  // Without this wait the key would still be busy and the third start would be dropped as well.
  await asyncGate.idle('draw')
  expect(draw).toHaveBeenCalledTimes(1)
  await asyncGate.asyncOne(draw, 'draw')
  expect(draw).toHaveBeenCalledTimes(2)
})
