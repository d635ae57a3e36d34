import { getClosestSubSite, getDistance, gps84ToGcj02 } from '@/common/pure/geo'
import { getRoughPosition } from '@/platform/device/geolocation'
import { eventCenter } from '@/platform/events'
import { untilFirstPage } from '@/platform/navigation/firstPage'
import { getCurrentInstance, navigateTo } from '@/platform/navigation/router'
import { phonePlatform } from '@/platform/phonePlatform'
import { captureException } from '@/services/errorReporter'
import { Events } from '@/store/events'
import { LOCATION_SAVE, type Subsite } from '@/store/slices/subsite'
import { $Storage, StorageKey } from '@/store/storage'
import { dispatch, getState } from '@/store/store'

import { getPrivacySwitches } from '../privacySwitches'

/** The nearest mall, with its distance. */
function findNearest(subsites: Subsite[], storeLatitude: number, storeLongitude: number) {
  const nearest = getClosestSubSite(subsites, { storeLatitude, storeLongitude }, true)
  if (!nearest) return undefined
  const { latitude = NaN, longitude = NaN } = nearest
  return { ...nearest, lastDistance: getDistance(storeLatitude, storeLongitude, latitude, longitude) }
}

/** A member who does not tell the app where they are chooses the mall themselves, on the pages that need one. */
async function chooseWithoutPosition(candidates: Subsite[], last: Subsite | undefined) {
  await untilFirstPage()
  const path = getCurrentInstance().router?.path
  if (path !== '/pages/platform/index' && path !== '/pages/home/index') return candidates[0]
  navigateTo({ url: '/subpackages/store-selection/index' }).catch(captureException)
  return last
}

/** The mall to choose by position. Android phones are never positioned: theirs is the first one that may be chosen. */
export async function getClosestSubsite(subsites: Subsite[], last?: Subsite) {
  if (!Array.isArray(subsites)) return undefined
  const candidates = subsites.filter(({ autoPosition }) => (autoPosition ?? 1) === 1)
  if (!getState().tenant.entity?.amapAppKey || phonePlatform === 'android') return candidates[0]
  if (!getPrivacySwitches().position) return candidates[0]
  try {
    const position = await getRoughPosition()
    // The malls' places come from a Chinese map, whose coordinates differ a little from those of the phone.
    const [latitude, longitude] = gps84ToGcj02(position.latitude, position.longitude)
    $Storage
      .set(StorageKey.LatitudeAndLongitude, JSON.stringify({ latitude, longitude }))
      .catch(captureException)
    const location = { lat: latitude, lon: longitude }
    dispatch({ type: LOCATION_SAVE, payload: location })
    eventCenter.trigger(Events.LocationChanged, location)
    return findNearest(candidates, latitude, longitude)
  } catch {
    return chooseWithoutPosition(candidates, last)
  }
}
