import { getClosestSubSite, getDistance } from '@/common/pure/geo'
import { getRoughPosition } from '@/platform/device/geolocation'
import { untilFirstPage } from '@/platform/navigation/firstPage'
import { getCurrentInstance, navigateTo } from '@/platform/navigation/router'
import { phonePlatform } from '@/platform/phonePlatform'
import { captureException } from '@/services/errorReporter'
import type { Subsite } from '@/store/slices/subsite'
import { getState } from '@/store/store'

import { getPrivacySwitches } from '../privacySwitches'
import { keepPosition } from './memberPosition'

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
    const { lat, lon } = keepPosition(await getRoughPosition())
    return findNearest(candidates, lat, lon)
  } catch {
    return chooseWithoutPosition(candidates, last)
  }
}
