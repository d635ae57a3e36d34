import { useEffect } from 'react'

import { useLatest } from '../useLatest'
import { onNetworkChange } from './network'

/** Runs when the phone comes back to a network, unless nothing waits for that. */
export function useNetworkReturn(run: () => unknown, isWaiting = true) {
  const latest = useLatest(run)
  useEffect(
    () => (isWaiting ? onNetworkChange((connected) => void (connected && latest())) : undefined),
    [isWaiting, latest],
  )
}
