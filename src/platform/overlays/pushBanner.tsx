import { Pressable, StyleSheet, Text, View } from 'react-native'

import { scaled } from '../window'
import { OverlayLayer, showOverlay } from './overlay'

interface Notification {
  title: string
  content: string
}

const SHOWN_FOR = 6000

/** Shows a notification as a phone would, over the top of the app. Gives how to take it away. */
export function showPushBanner(notification: Notification, onOpen: () => void) {
  const open = () => {
    banner.destroy()
    onOpen()
  }
  const banner = showOverlay(<PushBanner {...notification} onOpen={open} />, OverlayLayer.Toast)
  setTimeout(banner.destroy, SHOWN_FOR)
  return banner.destroy
}

function PushBanner({ title, content, onOpen }: Notification & { onOpen: () => void }) {
  return (
    <View style={styles.place}>
      <Pressable
        role="button"
        aria-label={`${title} ${content}`}
        style={[styles.banner, { margin: scaled(16), padding: scaled(28) }]}
        onPress={onOpen}
      >
        <Text style={[styles.title, { fontSize: scaled(28) }]}>{title}</Text>
        <Text style={[styles.content, { fontSize: scaled(26), marginTop: scaled(8) }]} numberOfLines={2}>
          {content}
        </Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { flex: 1, pointerEvents: 'box-none' },
  banner: { backgroundColor: '#fff', borderRadius: 12, boxShadow: '0 4px 16px rgba(0, 0, 0, 0.2)' },
  title: { color: '#111', fontWeight: '600' },
  content: { color: '#666' },
})
