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
}

interface State {
  commonSetting: CommonSetting | null
}

const initial: State = { commonSetting: null }

export const COMMON_SETTING_SAVE = 'systomConfig/commonSettingSave'

export const systemConfig = createSlice(initial, { [COMMON_SETTING_SAVE]: saves('commonSetting') })
