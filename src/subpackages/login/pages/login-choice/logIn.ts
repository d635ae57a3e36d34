import { PassportsMemberLoginResult } from '@/common/enums/member'
import { getDeviceId } from '@/platform/device/deviceId'
import { showDialog } from '@/platform/overlays/dialog'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { wechat } from '@/platform/partners/wechat'
import type { Answer } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { type PassportsMemberLogin, passportsV2LoginPassword } from '@/services/member/passport'
import { getServerCode } from '@/services/request/errorMessages'
import { getSubsiteText, multiterminalLoginV2, tellLoginResult } from '@/session/login/login'
import { initMemberDataV2 } from '@/session/login/loginData'
import { gotoCreateMemberCardV2, loginGoBack } from '@/session/login/loginReturn'
import { multiterminalPreRegisterV2 } from '@/session/login/registration'
import { acceptAgreements } from '@/session/member/agreementVersion'
import { getFailureText, requestErrorHandler } from '@/session/requestErrorHandler'
import { insist } from '@/session/serverOutage'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { checkWXAvailable } from '@/session/wechatBridge'

/** What there is to say about this refusal is too long for a toast. */
const NEEDS_EXPLANATION = 11600112

/** Nobody can log in without having agreed. */
const rememberConsent = () => void insist(acceptAgreements)

/** The member's data belong to a login that succeeded; the other answers lead on to a registration. */
const ask = (login: () => Answer<PassportsMemberLogin>) =>
  showLoadingWhile({ title: '登录中', mask: true }, async () => {
    const { data } = await login()
    rememberConsent()
    // The member is logged in, also when their profile could not be loaded.
    if (data.loginResult === PassportsMemberLoginResult.Success)
      await initMemberDataV2(data).catch(captureException)
    return data
  })

const leave = ({ newMember }: PassportsMemberLogin) => loginGoBack(newMember).catch(captureException)

async function enter(login: () => Answer<PassportsMemberLogin>, isMobileLogin: boolean) {
  const answer = await ask(login)
  if (answer.loginResult === PassportsMemberLoginResult.Success) {
    tellLoginResult('登录', true)
    return () => leave(answer)
  }
  const isRegistration = answer.loginResult === PassportsMemberLoginResult.Register
  return () =>
    isRegistration ? multiterminalPreRegisterV2(answer) : gotoCreateMemberCardV2(answer, isMobileLogin)
}

// The ways to log in are the work of one action. Each gives what leaves the page when it is done.

export const logInWithCode = (mobile: string, smsVerifyCode: string) =>
  enter(async () => multiterminalLoginV2({ mobile, smsVerifyCode, deviceId: await getDeviceId() }), true)

export async function logInWithWechat() {
  const authorised = checkWXAvailable().then(() => wechat.authorise())
  const answer = await authorised.catch((error) => requestErrorHandler(error, '微信登录失败'))
  return answer?.code && enter(() => multiterminalLoginV2({ code: answer.code }), false)
}

export async function logInWithPassword(mobile: string, password: string, ifForgot: boolean) {
  const tellResult = (ifSuccessLogin: boolean) =>
    Sensors.track(SensorsEvent.RegistAccount, { ifForgot, ifSuccessLogin })
  const subsiteId = getSubsiteText() ?? ''
  try {
    const { data } = await showLoadingWhile({ title: '登录中', mask: true }, () =>
      passportsV2LoginPassword({ password, mobile, subsiteId }),
    )
    rememberConsent()
    initMemberDataV2(data).catch(captureException)
    tellResult(true)
    return () => leave(data)
  } catch (error) {
    tellResult(false)
    return () => requestErrorHandler(error)
  }
}

/** Of a login by code or with WeChat, or of the registration that it has led to. */
export function tellLoginFailure(error: unknown) {
  tellLoginResult('登录', false)
  return () =>
    getServerCode(error) === NEEDS_EXPLANATION
      ? showDialog({ title: '温馨提示', content: getFailureText(error), showCancel: false })
      : requestErrorHandler(error)
}
