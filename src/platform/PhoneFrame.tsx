import { type ReactNode, useLayoutEffect } from 'react'
import { StatusBar, StyleSheet, View } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context'

import { useKeyboardCover } from './device/keyboard'
import { tapWatchers } from './device/taps'
import { GestureRoot } from './scrolling/GestureRoot'
import { getWindow, saveInsets, useWindow } from './window'

/** A browser tells its safe area late; the first drawing doesn't wait for it. */
const { width, height, insets } = getWindow()
const initialMetrics = initialWindowMetrics ?? { frame: { x: 0, y: 0, width, height }, insets }

/**
 * The root of the app: the whole phone, or a phone-wide column in a wide window.
 * Android draws edge to edge: the frame keeps all pages and overlays clear of its navigation bar and its keyboard.
 */
export function PhoneFrame({ children }: { children: ReactNode }) {
  return (
    <GestureRoot style={styles.window}>
      <SafeAreaProvider initialMetrics={initialMetrics} style={styles.window}>
        <StatusBar barStyle="dark-content" />
        <SafeAreaReader />
        <Column>{children}</Column>
      </SafeAreaProvider>
    </GestureRoot>
  )
}

function SafeAreaReader() {
  const safeArea = useSafeAreaInsets()
  useLayoutEffect(() => saveInsets(safeArea), [safeArea])
  return null
}

function Column({ children }: { children: ReactNode }) {
  const phone = useWindow()
  const navigationBar = phone.fullHeight - phone.height
  const keyboard = useKeyboardCover(phone.fullHeight)
  return (
    <View style={[styles.column, { width: phone.width, paddingBottom: Math.max(navigationBar, keyboard) }]}>
      <View style={styles.app} {...tapWatchers}>
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: '#e9e9ee' },
  column: { flex: 1, alignSelf: 'center', backgroundColor: '#fff' },
  app: { flex: 1, overflow: 'hidden' },
})
