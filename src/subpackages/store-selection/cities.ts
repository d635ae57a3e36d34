import { getDistance } from '@/common/pure/geo'
import type { CityWithSubsites } from '@/services/mall/subsite'
import type { Position, Subsite } from '@/store/slices/subsite'

export const nearby = { id: 0, name: '附近' }

/** In kilometres. Missing where either place is unknown. */
export function distanceTo({ latitude, longitude }: Subsite, location: Position | null) {
  const distance = location ? getDistance(location.lat, location.lon, latitude ?? NaN, longitude ?? NaN) : NaN
  return Number.isNaN(distance) ? undefined : distance
}

export const distanceText = (kilometres: number) =>
  kilometres > 1 ? `${kilometres.toFixed(2)}Km` : `${Math.round(kilometres * 1000)}m`

/** The nearest first; of equally near ones, and without a position, the one with the highest sequence. */
export function nearestFirst(subsites: Subsite[], location: Position | null) {
  const far = (subsite: Subsite) => distanceTo(subsite, location) ?? Number.MAX_VALUE
  return [...subsites].sort(
    (one, other) => far(one) - far(other) || (other.sequence ?? 0) - (one.sequence ?? 0),
  )
}

export const cityOf = (cities: CityWithSubsites[], subsiteId?: number) =>
  cities.find(({ subsites }) => subsites.some(({ id }) => id === subsiteId))

export function nearbyCityOf(cities: CityWithSubsites[], location: Position | null) {
  const [nearest] = nearestFirst(
    cities.flatMap(({ subsites }) => subsites),
    location,
  )
  return cityOf(cities, nearest?.id)
}

/** "#" for the nearby entry, then each initial with the first city that has it. */
export const initialsOf = (cities: CityWithSubsites[]) => [
  { id: nearby.id, letter: '#' },
  ...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'.split('').flatMap((letter) => {
    const city = cities.find(({ capitalize }) => capitalize === letter)
    return city ? [{ id: city.id, letter }] : []
  }),
]
