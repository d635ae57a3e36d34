import { COMMON_SETTING_SAVE } from '@/app/store/slices/systemConfig'
import { dispatch, getState } from '@/app/store/store'
import { memoizeRequest } from '@/common/pure/callLimits'
import { getSystemConfigCommonSetting } from '@/services/setting'

/** Pages wait for it before they read the common setting. After a failure, the next one who asks tries again. */
export const initCommonSetting = memoizeRequest(async () => {
  if (getState().systemConfig.commonSetting) return
  const { data } = await getSystemConfigCommonSetting()
  dispatch({ type: COMMON_SETTING_SAVE, payload: data })
})
