import NetInfo from '@react-native-community/netinfo'

let connected = true
const listeners = new Set<(connected: boolean) => void>()

NetInfo.addEventListener((state) => {
  // The system doesn't know at once; until it does, a call may try.
  const next = state.isConnected !== false
  if (next === connected) return
  connected = next
  for (const listener of Array.from(listeners)) listener(next)
})

/** Whether the phone is on a network, as far as the system knows. */
export const isConnected = () => connected

/** Tells when the phone leaves the network or comes back to it. */
export function onNetworkChange(listener: (connected: boolean) => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
