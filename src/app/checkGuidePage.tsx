import { device } from '@/platform/device/device'
import { untilFirstPage } from '@/platform/navigation/firstPage'
import { ask } from '@/platform/overlays/overlay'
import { captureException } from '@/services/errorReporter'
import { $Storage, StorageKey } from '@/store/storage'

import { coverPages, liftPageCover } from './pageCover'

/** An advert that is slow keeps nobody before an empty screen for longer. */
const LONGEST_COVER = 3000

/** Shows the guide once for each version of the app. Whether it was shown is known when the member has left it. */
export async function checkGuidePage() {
  if ((await $Storage.get(StorageKey.LastGuideAppVersion)) === device.appVersion) return false
  coverPages()
  const { GuidePage } = await import('./GuidePage')
  // Android's Back goes to who asked for it last. That must be the guide, and not the pages below it.
  await untilFirstPage()
  await ask<void>((leave) => <GuidePage onReachEnd={leave} />)
  setTimeout(liftPageCover, LONGEST_COVER)
  $Storage.set(StorageKey.LastGuideAppVersion, device.appVersion).catch(captureException)
  return true
}
