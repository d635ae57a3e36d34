import { Platform } from 'react-native'

import { MemberError } from '../MemberError'

export interface Position {
  latitude: number
  longitude: number
}

const PATIENCE = 10_000
const ONE_MINUTE = 60_000

/**
 * Most phones sold in China lack Google's services, the only ones that expo-location asks on Android.
 * This package asks the system itself, and gives a position of any age unless it is told otherwise.
 */
async function askAndroid() {
  const { default: geolocation } = await import('@react-native-community/geolocation')
  geolocation.setRNConfiguration({ skipPermissionRequests: true })
  return new Promise<{ coords: Position }>((resolve, reject) =>
    geolocation.getCurrentPosition(resolve, (cause) => reject(new MemberError('定位失败', { cause })), {
      timeout: PATIENCE,
      maximumAge: ONE_MINUTE,
    }),
  )
}

/** Asks once where the phone is, in WGS-84 degrees. Fails when the member refuses or the system finds nothing. */
export async function getPosition(): Promise<Position> {
  const location = await import('expo-location')
  const { granted } = await location.requestForegroundPermissionsAsync()
  if (!granted) throw new MemberError('未获得定位权限')
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new MemberError('定位超时')), PATIENCE)
  })
  try {
    const { coords } = await Promise.race([
      Platform.OS === 'android'
        ? askAndroid()
        : location.getCurrentPositionAsync({ accuracy: location.Accuracy.Balanced }),
      tooLate,
    ])
    return { latitude: coords.latitude, longitude: coords.longitude }
  } finally {
    clearTimeout(timer)
  }
}
