import { switchTab } from '@/platform/navigation/router'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { memberLogout } from '@/services/member/memberAccount'
import { logoutMember } from '@/session/member/member'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { track } from '@/session/tracking/tracker'
import { EC_LOGOUT_RESULT } from '@/session/tracking/trackerEvents'
import { dispatch, getState } from '@/store/store'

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
