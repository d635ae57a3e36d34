import { Pressable, StyleSheet, Text, View } from 'react-native'

import { scaled } from './window'

/** Stands in for a page whose code could not be fetched. */
export function LoadFailure({ onRetry }: { onRetry: () => void }) {
  const text = { fontSize: scaled(28), lineHeight: scaled(40) }
  return (
    <View style={styles.place} role="alert">
      <Text style={[styles.text, text]}>页面加载失败，请检查网络后重试</Text>
      <Pressable
        role="button"
        style={[styles.button, { marginTop: scaled(32), paddingHorizontal: scaled(48) }]}
        onPress={onRetry}
      >
        <Text style={[styles.label, text, { paddingVertical: scaled(16) }]}>重新加载</Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { color: '#666' },
  button: { borderRadius: 999, borderWidth: 1, borderColor: '#999' },
  label: { color: '#333' },
})
