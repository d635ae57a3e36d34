import { Platform, View, type ViewProps } from 'react-native'
import RootContext from 'react-native-gesture-handler/src/GestureHandlerRootViewContext'
import AndroidRoot from 'react-native-gesture-handler/src/specs/RNGestureHandlerRootViewNativeComponent'

const RootView = Platform.OS === 'android' ? AndroidRoot : View

/**
 * The library's own root, from its two smallest files. The package itself runs hundreds, and would hold up the first
 * page: it loads behind the components that move.
 */
export function GestureRoot(props: ViewProps) {
  return (
    <RootContext value={true}>
      <RootView {...props} />
    </RootContext>
  )
}
