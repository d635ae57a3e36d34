import type { ReactNode } from 'react'
import { StatusBar, StyleSheet, View } from 'react-native'

import { useKeyboardCover } from './device/keyboard'
import { tapWatchers } from './device/taps'
import { SafeArea } from './SafeArea'
import { GestureRoot } from './scrolling/GestureRoot'
import { useWindow } from './window'

/**
 * The root of the app: the whole phone, or a phone-wide column in a wide window.
 * Android draws edge to edge: the frame keeps all pages and overlays clear of its navigation bar and its keyboard.
 */
export function PhoneFrame({ children }: { children: ReactNode }) {
  return (
    <GestureRoot style={styles.window}>
      <SafeArea>
        <StatusBar barStyle="dark-content" />
        <Column>{children}</Column>
      </SafeArea>
    </GestureRoot>
  )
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
