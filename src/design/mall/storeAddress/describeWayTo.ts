import { getDistance } from '@/common/pure/geo'
import { describeDistance } from '@/features/mall/describeDistance'
import type { Position, Subsite } from '@/store/slices/subsite'

/** How far the member is from the mall, as far as both places are known. */
export function describeWayTo(from: Position | null, { latitude, longitude }: Subsite) {
  if (!from || latitude == null || longitude == null) return undefined
  return describeDistance(getDistance(from.lat, from.lon, latitude, longitude))
}
