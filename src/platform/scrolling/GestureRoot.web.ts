/** Browsers need no root for gestures. The library, more than half of the app's start, loads where a gesture is used. */
export { View as GestureRoot } from 'react-native'
