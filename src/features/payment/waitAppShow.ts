import { sleep } from '@/common/pure/promises'
import { isAppActive, onAppActive } from '@/platform/appState'

const TIME_TO_LEAVE = 100

/** False when the member does not leave the app. Otherwise true, `delay` milliseconds after they are back. */
export async function waitAppShow(delay = 0) {
  await sleep(TIME_TO_LEAVE)
  if (isAppActive()) return false
  await new Promise<void>((resolve) => {
    const stopListening = onAppActive(() => {
      stopListening()
      resolve()
    })
  })
  await sleep(delay)
  return true
}
