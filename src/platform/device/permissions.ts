import { Linking, Platform } from 'react-native'

export type Permission = 'album' | 'camera'

async function ask(permission: Permission, mayPrompt: boolean) {
  if (Platform.OS === 'web') return true
  if (permission === 'album') {
    const library = await import('expo-media-library')
    const { granted } = await (mayPrompt
      ? library.requestPermissionsAsync(true)
      : library.getPermissionsAsync(true))
    return granted
  }
  const picker = await import('expo-image-picker')
  const { granted } = await (mayPrompt
    ? picker.requestCameraPermissionsAsync()
    : picker.getCameraPermissionsAsync())
  return granted
}

/** Whether the app may save to the album, or use the camera. Nobody is asked. */
export const hasPermission = (permission: Permission) => ask(permission, false)

/** Asks the member, unless they have answered before. */
export const requestPermission = (permission: Permission) => ask(permission, true)

/** The app's own page in the system's settings, where a refusal can be taken back. */
export async function openPermissionSettings() {
  if (Platform.OS !== 'web') await Linking.openSettings()
}
