import { MiniprogramCodeStatisticsType } from '@/common/enums/message'
import { isAlipayMiniProgram } from '@/common/pure/platforms'
import { captureException } from '@/services/errorReporter'
import { tryStatisticsMiniprogramCode } from '@/services/mall/codeStatistics'
import {
  type PassportsMemberLogin,
  passportsV2LoginMobile,
  passportsV2LoginWechat,
} from '@/services/member/passport'
import { getCurrentSubsite } from '@/store/selectors'

import { Sensors } from '../tracking/analytics'
import { SensorsEvent } from '../tracking/analyticsVocabulary'
import { track } from '../tracking/tracker'
import { EC_LOGIN_RESULT, LoginIdType } from '../tracking/trackerEvents'

/** The current mall, as logins and registrations name it. */
export const getSubsiteText = () => {
  const id = getCurrentSubsite()?.id
  return id === undefined ? undefined : String(id)
}

type LoginArguments = { mobile: string; smsVerifyCode: string; deviceId?: string } | { code: string }

/** Logs in with a code by SMS, or with the one that WeChat gave. */
export function multiterminalLoginV2(given: LoginArguments) {
  const login = { ...given, subsiteId: getSubsiteText() }
  return 'mobile' in login ? passportsV2LoginMobile(login) : passportsV2LoginWechat(login)
}

function getIdType(isPhone: boolean) {
  if (isPhone) return LoginIdType.Phone
  return isAlipayMiniProgram() ? LoginIdType.Alipay : LoginIdType.Wechat
}

/** Tells the analytics of a login, and counts a registration for the code by which the member opened the app. */
export function passportsTrackDataV2({ newMember, hasMemberCard }: PassportsMemberLogin, isPhone = false) {
  track({
    name: EC_LOGIN_RESULT,
    trigger: isPhone ? 'onLogin' : 'onGetPhoneNumber',
    data: {
      idType: getIdType(isPhone),
      isFirstLogin: newMember,
      ...(newMember && { firstLogin: { isExistingCRMUser: hasMemberCard } }),
      isSuccess: true,
    },
  })
  if (newMember)
    tryStatisticsMiniprogramCode({ type: MiniprogramCodeStatisticsType.Register }).catch(captureException)
}

export const tellLoginResult = (loginLogType: '登录' | '注册', ifSuccessLogin: boolean) =>
  Sensors.track(SensorsEvent.RegistLogresult, { loginLogType, loginPlatformType: 'APP', ifSuccessLogin })
