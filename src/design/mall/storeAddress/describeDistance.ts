import { getDistance } from '@/common/pure/geo'
import type { Position, Subsite } from '@/store/slices/subsite'

/** How far the member is from the mall, as far as both places are known. */
export function describeDistance(from: Position | null, { latitude, longitude }: Subsite) {
  if (!from || latitude === undefined || longitude === undefined) return undefined
  const distance = getDistance(from.lat, from.lon, latitude, longitude)
  return distance > 1 ? `距您${distance.toFixed(2)}公里` : `距您${Math.round(distance * 1000)}米`
}
