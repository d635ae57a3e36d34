const EARTH_RADIUS = 6378245
const ECCENTRICITY_SQUARED = 0.006693421622965943
const POLAR_RADIUS = 6335552.717000426

const { PI, sin, cos, sqrt, abs } = Math
const radians = (degrees: number) => (degrees * PI) / 180

/** Kilometres between two points, given latitude first. */
export function getDistance(latitude: number, longitude: number, toLatitude: number, toLongitude: number) {
  const from = radians(latitude)
  const to = radians(toLatitude)
  const half =
    sin((from - to) / 2) ** 2 + cos(from) * cos(to) * sin(radians(longitude - toLongitude) / 2) ** 2
  const metres = 2 * Math.asin(sqrt(half)) * EARTH_RADIUS
  return Math.round(metres * 10) / 10000
}

export interface StorePosition {
  storeLatitude: number
  storeLongitude: number
}

interface Place {
  latitude?: number | null
  longitude?: number | null
  autoPosition?: number
}

/** The mall nearest to a point, among those that may be chosen by position, or among all of them. */
export function getClosestSubSite<Subsite extends Place>(
  subsites: Subsite[] | undefined,
  position: StorePosition | undefined,
  includeAll = false,
) {
  if (!Array.isArray(subsites)) return undefined
  if (!position) return null
  let closest: Subsite | undefined
  let shortest = Infinity
  for (const subsite of subsites) {
    if (!includeAll && subsite.autoPosition !== 1) continue
    const { latitude, longitude } = subsite
    const { storeLatitude, storeLongitude } = position
    const distance = getDistance(storeLatitude, storeLongitude, latitude ?? NaN, longitude ?? NaN)
    if (distance >= shortest || Number.isNaN(distance)) continue
    closest = subsite
    shortest = distance
  }
  return closest
}

/** The point that the store selection measures from. The member is positioned at the start only. */
export const getLocations = async (): Promise<StorePosition> => ({ storeLatitude: 0, storeLongitude: 0 })

/** The short waves that both offsets have in common. */
const ripple = (x: number) => 20 * sin(6 * x * PI) + 20 * sin(2 * x * PI)

const transformLatitude = (x: number, y: number) =>
  -100 +
  2 * x +
  3 * y +
  0.2 * y * y +
  0.1 * x * y +
  0.2 * sqrt(abs(x)) +
  ((ripple(x) + 20 * sin(y * PI) + 40 * sin((y / 3) * PI)) * 2) / 3 +
  ((160 * sin((y / 12) * PI) + 320 * sin((y * PI) / 30)) * 2) / 3

const transformLongitude = (x: number, y: number) =>
  300 +
  x +
  2 * y +
  0.1 * x * x +
  0.1 * x * y +
  0.1 * sqrt(abs(x)) +
  ((ripple(x) + 20 * sin(x * PI) + 40 * sin((x / 3) * PI)) * 2) / 3 +
  ((150 * sin((x / 12) * PI) + 300 * sin((x / 30) * PI)) * 2) / 3

/** A position of the satellites in the coordinates that maps of China use. */
export function gps84ToGcj02(latitude: number, longitude: number): [latitude: number, longitude: number] {
  const x = longitude - 105
  const y = latitude - 35
  const flattening = 1 - ECCENTRICITY_SQUARED * sin(radians(latitude)) ** 2
  const root = sqrt(flattening)
  return [
    latitude + (transformLatitude(x, y) * 180) / ((POLAR_RADIUS / (flattening * root)) * PI),
    longitude + (transformLongitude(x, y) * 180) / ((EARTH_RADIUS / root) * cos(radians(latitude)) * PI),
  ]
}
