import { type ReactNode, useLayoutEffect } from 'react'
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context'

import { getWindow, saveInsets } from './window'

/** A system that tells its safe area late doesn't hold up the first drawing. */
const { width, height, insets } = getWindow()
const initialMetrics = initialWindowMetrics ?? { frame: { x: 0, y: 0, width, height }, insets }

function InsetsReader() {
  const safeArea = useSafeAreaInsets()
  useLayoutEffect(() => saveInsets(safeArea), [safeArea])
  return null
}

/** Keeps the window and the navigator told of what the system's bars cover. */
export function SafeArea({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <InsetsReader />
      {children}
    </SafeAreaProvider>
  )
}
