import * as SplashScreen from 'expo-splash-screen'

/** The system's launch screen stays over the app until `hideLaunchScreen`. Call it before anything is drawn. */
export const keepLaunchScreen = () => void SplashScreen.preventAutoHideAsync().catch(() => undefined)

export const hideLaunchScreen = () => SplashScreen.hide()
