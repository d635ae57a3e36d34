import { sensors } from '@/platform/partners/sensors'
import { $Storage, StorageKey } from '@/store/storage'

import { forgetPosition } from './mall/memberPosition'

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
