import { StyleSheet, Text, View } from 'react-native'

import { type Overlay, OverlayLayer, showOverlay } from './overlay'
import { scaled } from './window'

export interface ToastOptions {
  title: string
  /** "none": text only. */
  icon?: 'none' | 'success' | 'error'
  /** Milliseconds. */
  duration?: number
}

let toast: Overlay | undefined
let timer: ReturnType<typeof setTimeout> | undefined

const marks = { success: '✓', error: '✕' }

export function showToast({ title, icon = 'none', duration = 1500 }: ToastOptions) {
  hideToast()
  toast = showOverlay(
    <View style={styles.place}>
      <View
        style={[styles.box, { maxWidth: scaled(560), padding: scaled(28) }]}
        role="alert"
        accessibilityLiveRegion="polite"
      >
        {icon !== 'none' && <Text style={[styles.mark, { fontSize: scaled(64) }]}>{marks[icon]}</Text>}
        <Text style={[styles.text, { fontSize: scaled(28), lineHeight: scaled(40) }]}>{title}</Text>
      </View>
    </View>,
    OverlayLayer.Toast,
  )
  timer = setTimeout(hideToast, duration)
}

export function hideToast() {
  clearTimeout(timer)
  toast?.destroy()
  toast = undefined
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  box: { backgroundColor: 'rgba(0, 0, 0, 0.78)', borderRadius: 8, alignItems: 'center' },
  mark: { color: '#fff' },
  text: { color: '#fff', textAlign: 'center' },
})
