import { CompleteProfileActivityStatus, CompleteProfilePopupCheckStatus } from '@/common/enums/member'
import type { PasswordModifiablePaymentModeGroupType, PaymentMode } from '@/common/enums/payment'

import { defineSlice, saves } from '../slice'

export interface Profile {
  nickName?: string
  pic?: string
  memberGrade?: string
  mobile?: string
  /** When the member registered. */
  regTime?: string
}

/** What the member's board of assets shows. */
export type MineAssets = Record<string, unknown>

/** A payment mode whose password the member can set. */
export interface PasswordModifiablePaymentMode {
  paymentMode: PaymentMode
  name: string
  groupType?: PasswordModifiablePaymentModeGroupType
  groupName?: string
}

export interface CompleteProfileStatus {
  activityStatus: CompleteProfileActivityStatus
  popupCheckStatus: CompleteProfilePopupCheckStatus
}

interface State {
  entity: Profile | null
  passwordModifiablePaymentModes: PasswordModifiablePaymentMode[] | null
  mineAssets: MineAssets | null
  completeProfileStatus: CompleteProfileStatus
}

const initial: State = {
  entity: null,
  passwordModifiablePaymentModes: null,
  mineAssets: null,
  completeProfileStatus: {
    activityStatus: CompleteProfileActivityStatus.UnCheck,
    popupCheckStatus: CompleteProfilePopupCheckStatus.UnCheck,
  },
}

export const PROFILE_SAVE = 'profile/save'
export const PASSWORD_MODIFIABLE_PAYMENT_MODE_SAVE = 'password-modifiable-payment-mode/save'
export const MINE_ASSETS_SAVE = 'mine-assets/save'
export const COMPLETE_PROFILE_STATUS_SAVE = 'complete-profile-status/save'

export const profile = defineSlice(initial, {
  [PROFILE_SAVE]: saves('entity'),
  [PASSWORD_MODIFIABLE_PAYMENT_MODE_SAVE]: saves('passwordModifiablePaymentModes'),
  [MINE_ASSETS_SAVE]: saves('mineAssets'),
  [COMPLETE_PROFILE_STATUS_SAVE]: saves('completeProfileStatus'),
})
