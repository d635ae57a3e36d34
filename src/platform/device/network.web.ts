/** A browser follows its network by itself. */
export const watchNetwork = async () => undefined
export const confirmNetwork = () => undefined

/** Whether the browser is on a network, as far as it knows. */
export const isConnected = () => navigator.onLine

/** Tells when the browser leaves the network or comes back to it. */
export function onNetworkChange(listener: (connected: boolean) => void) {
  const online = () => listener(true)
  const offline = () => listener(false)
  window.addEventListener('online', online)
  window.addEventListener('offline', offline)
  return () => {
    window.removeEventListener('online', online)
    window.removeEventListener('offline', offline)
  }
}
