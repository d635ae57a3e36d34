import { useSyncExternalStore } from 'react'

let isExpected = false
const listeners = new Set<() => void>()

/** From the start until its mall is chosen. */
export function expectSubsite(next: boolean) {
  isExpected = next
  for (const listener of listeners) listener()
}

export const isSubsiteExpected = () => isExpected

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** What a page asks for meanwhile, it would have to ask for again a moment later. */
export const useIsSubsiteExpected = () => useSyncExternalStore(subscribe, isSubsiteExpected)
