import { $Storage, StorageKey } from '@/app/store/storage'
import { device } from '@/platform/device'
import { ask } from '@/platform/overlay'
import { captureException } from '@/services/errorReporter'

/** Shows the guide once for each version of the app. Whether it was shown is known when the member has left it. */
export async function checkGuidePage() {
  if ((await $Storage.get(StorageKey.LastGuideAppVersion)) === device.appVersion) return false
  const { GuidePage } = await import('./GuidePage')
  await ask<void>((leave) => <GuidePage onReachEnd={leave} />)
  $Storage.set(StorageKey.LastGuideAppVersion, device.appVersion).catch(captureException)
  return true
}
