import { createContext } from 'react'

/** Hears of every upright scroll area below it: how far it has been scrolled, and how it gets back to its top. */
export const ScrollWatcherContext = createContext<((offset: number, toTop: () => void) => void) | undefined>(
  undefined,
)
