import { Sensors } from '@/app/session/analytics'
import { SensorsEvent } from '@/app/session/analyticsVocabulary'
import { logoutMember } from '@/app/session/member'
import { requestErrorHandler } from '@/app/session/requestErrorHandler'
import { track } from '@/app/session/tracking/tracker'
import { EC_LOGOUT_RESULT } from '@/app/session/tracking/trackerEvents'
import { dispatch, getState } from '@/app/store/store'
import { showLoadingWhile } from '@/platform/loading'
import { switchTab } from '@/platform/router'
import { memberLogout } from '@/services/memberAccount'

/** Ends the session at the back end first: where that fails, the member stays logged in. */
export async function logOut() {
  const { entity: member } = getState().member
  if (member) {
    const { id: memberId, mobile = '', loginRecordId = '' } = member
    try {
      await showLoadingWhile({ mask: true }, () => memberLogout({ memberId, mobile, loginRecordId }))
    } catch (error) {
      requestErrorHandler(error)
      return
    }
  }
  dispatch(logoutMember())
  track({ name: EC_LOGOUT_RESULT, trigger: 'onLogOut', data: {} })
  Sensors.track(SensorsEvent.UsercenterSettingClick, { serviceType: '退出登录' })
  await switchTab({ url: '/pages/member-center/index' })
}
