import { memoizeRequest } from '@/common/pure/callLimits'
import { getSystemConfigCommonSetting } from '@/services/mall/setting'
import { COMMON_SETTING_SAVE } from '@/store/slices/systemConfig'
import { dispatch, getState } from '@/store/store'

/** Pages wait for it before they read the common setting. After a failure, the next one who asks tries again. */
export const initCommonSetting = memoizeRequest(async () => {
  if (getState().systemConfig.commonSetting) return
  const { data } = await getSystemConfigCommonSetting()
  dispatch({ type: COMMON_SETTING_SAVE, payload: data })
})
