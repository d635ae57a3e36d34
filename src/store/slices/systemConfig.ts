import type { BalanceCouponDisplayMode, LogoutMode, PrivacyAgreementStyle } from '@/common/enums/setting'

import { createSlice, saves } from '../slice'

/** What the operator has set for the whole app. */
export interface CommonSetting {
  /** Far from every mall, the app opens this one. */
  defaultLocationStore?: {
    status?: boolean
    /** In kilometres. */
    locationToStoreRadius?: number
    defaultStore?: number
  }
  /** Whether the member centre counts balance coupons or tells their worth. */
  balanceCouponShowMode?: BalanceCouponDisplayMode
  /** The title of the login page. */
  loginTip?: string
  privacyAgreementStyle?: PrivacyAgreementStyle
  privacyAgreement?: PrivacyAgreement
  /** How members can close their account. */
  logoutMode?: LogoutMode
}

/** What a member agrees to before the first login, where the mall asks for each agreement on its own. */
export interface PrivacyAgreement {
  headerContent?: string
  agreements?: { id: number; name?: string; agreementPrefix?: string; agreementSuffix?: string }[]
}

interface State {
  commonSetting: CommonSetting | null
}

const initial: State = { commonSetting: null }

export const COMMON_SETTING_SAVE = 'systomConfig/commonSettingSave'

export const systemConfig = createSlice(initial, { [COMMON_SETTING_SAVE]: saves('commonSetting') })
