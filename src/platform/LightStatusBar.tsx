import { StatusBar } from 'react-native'

import { useIsPageShown } from './navigation/PageHost'

/** Turns the phone's clock white while the black page, or what lies black over a page, shows on which it stands. */
export const LightStatusBar = () => useIsPageShown() && <StatusBar barStyle="light-content" />
