import { AppState } from 'react-native'

import { EventChannel } from './events'

const channel = new EventChannel()
let inForeground = AppState.currentState !== 'background'

function change(next: boolean) {
  if (next === inForeground) return
  inForeground = next
  channel.trigger(next ? 'foreground' : 'background')
}

// iOS is "inactive" while the app is still to be seen, under a notification or a call: that is no leaving.
AppState.addEventListener('change', (state) => {
  if (state !== 'inactive') change(state === 'active')
  channel.trigger(state === 'active' ? 'active' : 'inactive')
})

export const isAppInForeground = () => inForeground

/** Tells when the app comes back from the background. Pages don't show again for it. */
export function onAppForeground(listener: () => void) {
  channel.on('foreground', listener)
  return () => channel.off('foreground', listener)
}

/** Tells when the member leaves the app. */
export function onAppBackground(listener: () => void) {
  channel.on('background', listener)
  return () => channel.off('background', listener)
}

/** Stricter than the foreground: on its way to another app, an iPhone app is still to be seen but not active. */
export const isAppActive = () => inForeground && AppState.currentState !== 'inactive'

export function onAppActive(listener: () => void) {
  channel.on('active', listener)
  return () => channel.off('active', listener)
}

export function onAppInactive(listener: () => void) {
  channel.on('inactive', listener)
  return () => channel.off('inactive', listener)
}

/** While a stand-in takes the place of another app, the member counts as having left ours, as on a phone. */
export async function outsideApp<Result>(visit: () => Promise<Result>) {
  change(false)
  channel.trigger('inactive')
  try {
    return await visit()
  } finally {
    change(true)
    channel.trigger('active')
  }
}
