import { eventCenter } from '@/platform/events'
import { Events } from '@/store/events'

let isReady = false

/** The start has ended: pages may be opened from outside. */
export function appReady() {
  isReady = true
  eventCenter.trigger(Events.AppReady)
}

/** What comes too early, a tap on a notification for example, waits until the app is ready. */
export function callbackDelayIfNeeded(callback: () => void) {
  if (isReady) callback()
  else eventCenter.once(Events.AppReady, callback)
}
