import { reloadAppAsync } from 'expo'
import { BackHandler, Platform, Pressable, StyleSheet, Text, View } from 'react-native'

import { useBackHandler } from './back'
import { OverlayLayer, showOverlay } from './overlay'
import { scaled } from './window'

/**
 * Ends the app. iOS and browsers let no app end itself, and Android may keep it in memory: whoever comes back
 * finds a closed door, behind which the app starts anew.
 */
export function exitApp() {
  showOverlay(<ClosedDoor />, OverlayLayer.Exit)
  if (Platform.OS === 'android') BackHandler.exitApp()
}

function ClosedDoor() {
  useBackHandler(true, () => {
    if (Platform.OS === 'android') BackHandler.exitApp()
  })
  const text = { fontSize: scaled(30), lineHeight: scaled(44) }
  return (
    <View style={styles.door} role="dialog" aria-modal aria-label="应用已退出">
      <Text style={[styles.text, text]}>应用已退出</Text>
      <Pressable
        role="button"
        style={[styles.button, { marginTop: scaled(40), paddingHorizontal: scaled(56) }]}
        onPress={() => void reloadAppAsync()}
      >
        <Text style={[styles.text, text, { paddingVertical: scaled(18) }]}>重新打开</Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  door: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  text: { color: '#333' },
  button: { borderRadius: 999, borderWidth: 1, borderColor: '#999' },
})
