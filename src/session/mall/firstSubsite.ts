import { eventCenter } from '@/platform/events'
import { getSubsites } from '@/services/mall/subsite'
import { Events } from '@/store/events'
import { getCurrentSubsite } from '@/store/selectors'
import { LOCATION_GEOCODE_SAVE, type Subsite, SUBSITE_SAVE_LIST } from '@/store/slices/subsite'
import { $Storage, StorageKey } from '@/store/storage'
import { type Action, type Deferred, getState } from '@/store/store'

import { onceReturned, untilAnswered } from '../serverOutage'
import { getClosestSubsite } from './closestSubsite'
import { changeSubsite, getRemoteSubsites, isSubsiteChangeWanted } from './subsite'

/** The start may set the mall at all; and it may put the nearest or the default mall in place of the last one. */
let mayChange = true
let mayReplace = true
let isDone = false

export const getSubsiteInitStatus = () => isDone

function finish() {
  isDone = true
  eventCenter.trigger(Events.SubsiteInit)
}

/** For a page that sets the mall itself. */
export function forbbidenInitChangeSubsite() {
  mayChange = false
}

/** For a page that was opened for a certain mall. */
export function forbbidenInitWithClosestSubsite() {
  mayReplace = false
}

const saveClosestSubsite = (subsite: Subsite | null): Action => ({
  type: LOCATION_GEOCODE_SAVE,
  payload: subsite,
})

/** The mall of the last start, as the list has it now. */
async function getLastSubsite(subsites: Subsite[]) {
  const last = await $Storage.get<Subsite | undefined>(StorageKey.Subsite)
  return subsites.find(({ id }) => id === last?.id)
}

/** Whether the nearest mall, or the default one of members who are far from all, takes the place of the first choice. */
async function reconsider(chosen: Subsite, closest: Subsite, subsites: Subsite[]) {
  const rule = getState().systemConfig.commonSetting?.defaultLocationStore
  const isClosest = chosen.id === closest.id
  if (!mayReplace || (isClosest && !rule?.status)) return chosen
  const { lastDistance = 0 } = closest
  if (rule?.status && lastDistance > (rule.locationToStoreRadius ?? Infinity))
    return subsites.find(({ id }) => id === rule.defaultStore) ?? closest
  if (isClosest) return chosen
  return (await isSubsiteChangeWanted('发现更近的门店，是否切换到', closest)) ? closest : chosen
}

/** Chooses the mall that the app starts with, once the member has accepted the privacy terms. */
export const initSubsite = (): Deferred<Promise<void>> => async (dispatch) => {
  if ((await $Storage.get(StorageKey.PrivacyAccepted, false)) !== true) return

  eventCenter.off(Events.SubsiteChanged, finish)
  let current = getCurrentSubsite()
  /** What a page or the member has chosen meanwhile stays. */
  const take = (subsite: Subsite) => {
    if (!mayChange || getCurrentSubsite() !== current) return
    dispatch(changeSubsite(subsite))
    current = getCurrentSubsite()
  }

  const subsites = await getRemoteSubsites(() => untilAnswered(() => getSubsites()))
  dispatch({ type: SUBSITE_SAVE_LIST, payload: subsites })
  const last = await getLastSubsite(subsites)
  const closest = await getClosestSubsite(subsites, last)
  const first = last ?? closest
  if (!first) {
    // The member chooses on the store selection page: that ends the start as well.
    eventCenter.once(Events.SubsiteChanged, finish)
    if (!subsites.length) onceReturned(() => void dispatch(initSubsite()))
    return
  }
  take(first)
  dispatch(saveClosestSubsite(closest ?? null))
  if (closest) take(await reconsider(first, closest, subsites))
  finish()
}

/** For a page that was to set the mall and found none: without a mall there is nothing to show. */
export const chooseSubsiteAfterAll = (): Deferred<Promise<void>> => async (dispatch) => {
  mayChange = true
  if (!isDone) await new Promise((resolve) => eventCenter.once(Events.SubsiteInit, resolve))
  if (!getCurrentSubsite()) await dispatch(initSubsite())
}
