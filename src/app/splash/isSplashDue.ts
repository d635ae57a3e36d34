import { SplashAdsTriggerMode } from '@/common/enums/splash'
import { isToday } from '@/common/pure/dates'
import { captureException } from '@/services/errorReporter'
import type { SplashAd } from '@/services/mall/splashAd'
import { $Storage, StorageKey } from '@/store/storage'

/** The advert that was shown last. The shows of its day count for those that have a number a day. */
interface ShowRecord {
  id: number
  shownTimes?: number
  timestamp: number
}

/** Whether the advert may show once more. If so, that counts as a show once its turn has come. */
export async function isSplashDue(
  { id, triggerConfig }: SplashAd,
  turn: Promise<unknown> = Promise.resolve(),
) {
  const { mode, times } = triggerConfig ?? {}
  const last = await $Storage.get<ShowRecord | undefined>(StorageKey.SplashAds)
  const countShow = (shownTimes?: number) => {
    const record: ShowRecord = { id, shownTimes, timestamp: Date.now() }
    turn.then(() => $Storage.set(StorageKey.SplashAds, record)).catch(captureException)
    return true
  }

  if (last?.id !== id) return countShow(mode === SplashAdsTriggerMode.Daily ? 1 : undefined)
  if (mode === SplashAdsTriggerMode.Permanent) return false
  if (mode === SplashAdsTriggerMode.EachTime) return true
  if (!times) return false
  if (!isToday(last.timestamp)) return countShow(1)
  const { shownTimes = 0 } = last
  return shownTimes < times && countShow(shownTimes + 1)
}
