import { useSyncExternalStore } from 'react'

interface SubsiteListFailure {
  /** Missing when the list came, but empty. */
  error?: unknown
  onRetry: () => void
}

let failure: SubsiteListFailure | undefined
const listeners = new Set<() => void>()

export function setSubsiteListFailure(next?: SubsiteListFailure) {
  failure = next
  for (const listener of listeners) listener()
}

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Why the start has found no mall, for the pages that have nothing to show without one. */
export const useSubsiteListFailure = () => useSyncExternalStore(subscribe, () => failure)
