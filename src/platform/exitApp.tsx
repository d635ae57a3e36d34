import { reloadAppAsync } from 'expo'
import { BackHandler, Platform } from 'react-native'

import { useBackHandler } from './navigation/back'
import { DialogFrame } from './overlays/DialogFrame'
import { Notice } from './overlays/Notice'
import { OverlayLayer, showOverlay } from './overlays/overlay'

const leave = () => {
  if (Platform.OS === 'android') BackHandler.exitApp()
}

/**
 * Ends the app. On iOS and in browsers no app can end itself, and Android may keep it in memory. A member who comes
 * back then finds a page that only offers to start the app again.
 */
export function exitApp() {
  showOverlay(<ExitedApp />, OverlayLayer.Exit)
  leave()
}

function ExitedApp() {
  useBackHandler(true, leave)
  return (
    <DialogFrame label="应用已退出">
      <Notice text="应用已退出" action="重新打开" onPress={() => void reloadAppAsync()} />
    </DialogFrame>
  )
}
