import { gps84ToGcj02 } from '@/common/pure/geo'
import type { Position } from '@/platform/device/geolocation'
import { eventCenter } from '@/platform/events'
import { captureException } from '@/services/errorReporter'
import { Events } from '@/store/events'
import { LOCATION_SAVE } from '@/store/slices/subsite'
import { $Storage, StorageKey } from '@/store/storage'
import { dispatch } from '@/store/store'

/** The malls' places come from a Chinese map, whose coordinates differ a little from those of the phone. */
export function keepPosition(position: Position) {
  const [latitude, longitude] = gps84ToGcj02(position.latitude, position.longitude)
  $Storage
    .set(StorageKey.LatitudeAndLongitude, JSON.stringify({ latitude, longitude }))
    .catch(captureException)
  const location = { lat: latitude, lon: longitude }
  dispatch({ type: LOCATION_SAVE, payload: location })
  eventCenter.trigger(Events.LocationChanged, location)
  return location
}

/** Neither the pages nor the analytics go on telling how far away the member is. */
export async function forgetPosition() {
  dispatch({ type: LOCATION_SAVE, payload: null })
  eventCenter.trigger(Events.LocationChanged)
  await $Storage.remove(StorageKey.LatitudeAndLongitude)
}
