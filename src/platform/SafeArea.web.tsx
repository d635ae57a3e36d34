import type { ReactNode } from 'react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

import { getWindow } from './window'

/** A browser keeps the page clear of the system's bars by itself. Without these insets, the navigator would measure. */
export const SafeArea = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={getWindow().insets}>{children}</SafeAreaInsetsContext>
)
