import { eventCenter } from '@/platform/events'
import { sensors } from '@/platform/partners/sensors'
import { Events } from '@/store/events'
import { LOCATION_SAVE } from '@/store/slices/subsite'
import { $Storage, StorageKey } from '@/store/storage'
import { dispatch } from '@/store/store'

/** What the member allows on this phone, whoever is logged in. */
export interface PrivacySwitches {
  /** Telling the analytics services what is looked at and tapped. */
  analysis: boolean
  /** Positioning the phone to find the nearest mall. */
  position: boolean
}

let switches: PrivacySwitches = { analysis: true, position: true }

export const getPrivacySwitches = () => switches

function apply(change: Partial<PrivacySwitches>) {
  switches = { ...switches, ...change }
  sensors.setMuted(!switches.analysis)
}

export const restorePrivacySwitches = async () => apply(await $Storage.get(StorageKey.PrivacySwitches, {}))

/** A choice that could not be kept changes nothing. */
export async function setPrivacySwitch(name: keyof PrivacySwitches, isOn: boolean) {
  await $Storage.set(StorageKey.PrivacySwitches, { ...switches, [name]: isOn })
  apply({ [name]: isOn })
  if (!switches.position) await forgetPosition()
}

/** Neither the pages nor the analytics go on telling how far away the member is. */
async function forgetPosition() {
  dispatch({ type: LOCATION_SAVE, payload: null })
  eventCenter.trigger(Events.LocationChanged)
  await $Storage.remove(StorageKey.LatitudeAndLongitude)
}
