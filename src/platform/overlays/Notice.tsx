import { Pressable, StyleSheet, Text, View } from 'react-native'

import { scaled } from '../window'

interface Props {
  text: string
  action: string
  onPress: () => void
}

/** Fills a page that has nothing else to show, with the one thing that can be done about it. */
export function Notice({ text, action, onPress }: Props) {
  const size = { fontSize: scaled(30), lineHeight: scaled(44) }
  return (
    <View style={styles.place} role="alert">
      <Text style={[styles.text, size]}>{text}</Text>
      <Pressable
        role="button"
        style={[styles.button, { marginTop: scaled(40), paddingHorizontal: scaled(56) }]}
        onPress={onPress}
      >
        <Text style={[styles.text, size, { paddingVertical: scaled(18) }]}>{action}</Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  text: { color: '#333', textAlign: 'center' },
  button: { borderRadius: 999, borderWidth: 1, borderColor: '#999' },
})
