export interface Position {
  latitude: number
  longitude: number
}

const PATIENCE = 10_000

/** Asks once where the phone is, in WGS-84 degrees. Fails when the member refuses or the system finds nothing. */
export async function getPosition(): Promise<Position> {
  const location = await import('expo-location')
  const { granted } = await location.requestForegroundPermissionsAsync()
  if (!granted) throw new Error('未获得定位权限')
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('定位超时')), PATIENCE)
  })
  try {
    const { coords } = await Promise.race([
      location.getCurrentPositionAsync({ accuracy: location.Accuracy.Balanced }),
      tooLate,
    ])
    return { latitude: coords.latitude, longitude: coords.longitude }
  } finally {
    clearTimeout(timer)
  }
}
