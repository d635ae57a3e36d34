import { eventCenter } from '@/platform/events'
import { getProfile } from '@/services/member/memberAccount'
import { Events } from '@/store/events'
import {
  COMPLETE_PROFILE_STATUS_SAVE,
  type CompleteProfileStatus,
  MINE_ASSETS_SAVE,
  type MineAssets,
  PASSWORD_MODIFIABLE_PAYMENT_MODE_SAVE,
  type PasswordModifiablePaymentMode,
  type Profile,
  PROFILE_SAVE,
} from '@/store/slices/profile'
import { type Action, type Deferred, dispatch, getState } from '@/store/store'

import { rememberCurrent } from '../rememberCurrent'

export const saveProfile =
  (profile: Profile): Deferred =>
  (dispatch) => {
    dispatch({ type: PROFILE_SAVE, payload: profile })
    eventCenter.trigger(Events.ProfileChanged, profile)
  }

/** Loads the profile of whom the app remembers from its last start, or whose login came without it. */
export const initProfile = (): Deferred<Promise<void>> => async (dispatch, getState) => {
  if (!getState().member.entity) return
  const isCurrent = rememberCurrent('member')
  const { data } = await getProfile()
  if (isCurrent()) dispatch(saveProfile(data))
}

/** For work that cannot do without the profile. It is there since the start, unless its call failed then. */
export const needProfile = async () => getState().profile.entity ?? dispatch(initProfile())

export const clearProfile = (): Action => ({ type: PROFILE_SAVE, payload: null })

export const saveMineAssets = (assets: MineAssets): Action => ({ type: MINE_ASSETS_SAVE, payload: assets })
export const clearMineAssets = (): Action => ({ type: MINE_ASSETS_SAVE, payload: null })

export const savePasswordModifiablePaymentModes = (modes: PasswordModifiablePaymentMode[]): Action => ({
  type: PASSWORD_MODIFIABLE_PAYMENT_MODE_SAVE,
  payload: modes,
})

export const saveCompleteProfileStatus = (status: CompleteProfileStatus): Action => ({
  type: COMPLETE_PROFILE_STATUS_SAVE,
  payload: status,
})
