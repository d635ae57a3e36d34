import { SplashAdsTriggerMode, SplashContentType } from '@/common/enums/splash'
import type { SplashAd } from '@/services/mall/splashAd'
import { $Storage, StorageKey } from '@/store/storage'

import { isSplashDue } from './isSplashDue'

const { Daily, EachTime, Permanent } = SplashAdsTriggerMode
const today = new Date(2024, 4, 1, 9)
const tomorrow = new Date(2024, 4, 2, 9)

const ad = (id: number, mode: SplashAdsTriggerMode, times?: number): SplashAd => ({
  id,
  triggerConfig: { mode, times },
  contentType: SplashContentType.Picture,
  config: '{}',
})

test.each<[string, [SplashAd, Date][], boolean[]]>([
  [
    'so many times a day',
    [today, today, today, tomorrow].map((day) => [ad(1, Daily, 2), day]),
    [true, true, false, true],
  ],
  [
    'once, until there is another one',
    [ad(1, Permanent), ad(1, Permanent), ad(2, Permanent)].map((one) => [one, today]),
    [true, false, true],
  ],
  ['at every start', [today, today].map((day) => [ad(1, EachTime), day]), [true, true]],
  [
    'without a number a day only when it is new',
    [today, tomorrow].map((day) => [ad(1, Daily, 0), day]),
    [true, false],
  ],
])('an advert shows %s', async (_, starts, shown) => {
  await $Storage.remove(StorageKey.SplashAds)
  jest.useFakeTimers()
  const decisions: boolean[] = []
  for (const [one, day] of starts) {
    jest.setSystemTime(day)
    decisions.push(await isSplashDue(one))
  }
  jest.useRealTimers()
  expect(decisions).toEqual(shown)
})
