import type { BalanceCouponDisplayMode, LogoutMode, PrivacyAgreementStyle } from '@/common/enums/setting'

import { defineSlice, saves } from '../slice'

/** What the operator has set for the whole app. */
export interface CommonSetting {
  /** The page of a product shows its reviews. */
  showAppraise?: boolean | null
  /** Far from every mall, the app opens this one. */
  defaultLocationStore?: {
    status?: boolean
    /** In kilometres. */
    locationToStoreRadius?: number
    defaultStore?: number
  }
  /** Whether the member centre counts balance coupons or tells their worth. */
  balanceCouponShowMode?: BalanceCouponDisplayMode
  /** The cart holds the goods of all malls, and they are settled together. */
  checkoutInMultiSubsite?: boolean | null
  /** A merchant's name is led by its kind: 自营, 联营. */
  showMerchantTypeTag?: boolean | null
  /** Settings of single pages, by `PageConfigCode`. Each value is a JSON text. */
  pageConfigs?: { code: string; value?: string | null }[] | null
  /** Lists of activities tell whether each has begun, and how many places are left. */
  displayMallActivityStatus?: boolean | null
  displayMallActivityStock?: boolean | null
  /** The title of the login page. */
  loginTip?: string
  privacyAgreementStyle?: PrivacyAgreementStyle
  privacyAgreement?: PrivacyAgreement
  /** How members can close their account. */
  logoutMode?: LogoutMode
  /** Rich text: what a member should know before closing the account. */
  logoutModeTip?: string | null
  /** What a member accepts before closing the account. */
  logoutAgreement?: SettingAgreement | null
}

/** An agreement, and the words around its name. */
export interface SettingAgreement {
  id: number
  name?: string | null
  agreementPrefix?: string | null
  agreementSuffix?: string | null
}

/** What a member agrees to before the first login, where the mall asks for each agreement on its own. */
export interface PrivacyAgreement {
  headerContent?: string | null
  agreements?: SettingAgreement[] | null
}

interface State {
  commonSetting: CommonSetting | null
}

const initial: State = { commonSetting: null }

export const COMMON_SETTING_SAVE = 'systomConfig/commonSettingSave'

export const systemConfig = defineSlice(initial, { [COMMON_SETTING_SAVE]: saves('commonSetting') })
