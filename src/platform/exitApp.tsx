import { reloadAppAsync } from 'expo'
import { BackHandler, Platform } from 'react-native'

import { useBackHandler } from './navigation/back'
import { Notice } from './overlays/Notice'
import { OverlayLayer, showOverlay } from './overlays/overlay'

const leave = () => {
  if (Platform.OS === 'android') BackHandler.exitApp()
}

/**
 * Ends the app. iOS and browsers let no app end itself, and Android may keep it in memory: whoever comes back
 * finds a closed door, behind which the app starts anew.
 */
export function exitApp() {
  showOverlay(<ClosedDoor />, OverlayLayer.Exit)
  leave()
}

function ClosedDoor() {
  useBackHandler(true, leave)
  return <Notice text="应用已退出" action="重新打开" onPress={() => void reloadAppAsync()} />
}
