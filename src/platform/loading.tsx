import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'

import { type Overlay, OverlayLayer, showOverlay } from './overlay'
import { scaled } from './window'

let indicator: Overlay | undefined

/** The one loading indicator. With `mask`, nothing below it can be tapped. */
export function showLoading(options: { title?: string; mask?: boolean } = {}) {
  hideLoading()
  indicator = showOverlay(<LoadingIndicator {...options} />, OverlayLayer.Loading)
}

export function LoadingIndicator({ title = '', mask = false }: { title?: string; mask?: boolean }) {
  return (
    // Above the middle, where a toast may stand at the same time.
    <View style={[styles.place, !mask && styles.through, { paddingBottom: scaled(360) }]}>
      <View
        style={[styles.box, { minWidth: scaled(200), padding: scaled(32) }]}
        role="progressbar"
        aria-label={title || '加载中'}
      >
        <ActivityIndicator color="#fff" size="large" />
        {title !== '' && (
          <Text style={[styles.text, { fontSize: scaled(26), marginTop: scaled(16) }]}>{title}</Text>
        )}
      </View>
    </View>
  )
}

export function hideLoading() {
  indicator?.destroy()
  indicator = undefined
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  through: { pointerEvents: 'none' },
  box: { backgroundColor: 'rgba(0, 0, 0, 0.7)', borderRadius: 8, alignItems: 'center' },
  text: { color: '#fff' },
})
