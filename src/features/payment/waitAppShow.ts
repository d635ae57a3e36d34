import { sleep } from '@/common/pure/promises'
import { isAppActive, onAppActive, onAppInactive } from '@/platform/appState'

/** A slow phone needs some seconds to open another app. */
const TIME_TO_LEAVE = 4000

const next = (listen: typeof onAppActive) =>
  new Promise<void>((resolve) => {
    const stopListening = listen(() => {
      stopListening()
      resolve()
    })
  })

/** False when the member does not leave the app. Otherwise true, `delay` milliseconds after they are back. */
export async function waitAppShow(delay = 0) {
  if (isAppActive()) await Promise.race([next(onAppInactive), sleep(TIME_TO_LEAVE)])
  if (isAppActive()) return false
  // An iPhone may first ask whether to open the other app: then ours is in front once more on the way.
  do {
    await next(onAppActive)
    await Promise.race([next(onAppInactive), sleep(delay)])
  } while (!isAppActive())
  return true
}
