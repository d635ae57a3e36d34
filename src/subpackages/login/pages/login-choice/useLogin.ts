import { PassportsMemberLoginResult } from '@/common/enums/member'
import { useIsOnTop } from '@/page-shell/useIsOnTop'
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
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { checkWXAvailable } from '@/session/wechatBridge'

/** What there is to say about this refusal is too long for a toast. */
const NEEDS_EXPLANATION = 11600112

async function explain(error: unknown) {
  if (getServerCode(error) !== NEEDS_EXPLANATION) return requestErrorHandler(error)
  await showDialog({ title: '温馨提示', content: getFailureText(error), showCancel: false })
}

/** Nobody can log in without having agreed. */
const rememberConsent = () => void acceptAgreements().catch(captureException)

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

/** The ways to log in. Each leaves the page when it is done, unless the member has left it before. */
export function useLogin() {
  const isOnTop = useIsOnTop()

  async function leave({ newMember }: PassportsMemberLogin) {
    if (isOnTop()) await loginGoBack(newMember).catch(captureException)
  }

  async function enter(login: () => Answer<PassportsMemberLogin>, isMobileLogin: boolean) {
    try {
      const answer = await ask(login)
      if (answer.loginResult === PassportsMemberLoginResult.Success) {
        const leaving = leave(answer)
        tellLoginResult('登录', true)
        await leaving
      } else if (!isOnTop()) return
      else if (answer.loginResult === PassportsMemberLoginResult.Register)
        await multiterminalPreRegisterV2(answer)
      else gotoCreateMemberCardV2(answer, isMobileLogin)
    } catch (error) {
      tellLoginResult('登录', false)
      await explain(error)
    }
  }

  const logInWithCode = (mobile: string, smsVerifyCode: string) =>
    enter(async () => multiterminalLoginV2({ mobile, smsVerifyCode, deviceId: await getDeviceId() }), true)

  async function logInWithWechat() {
    try {
      await checkWXAvailable()
      const { code } = await wechat.authorise()
      if (code) await enter(() => multiterminalLoginV2({ code }), false)
    } catch (error) {
      requestErrorHandler(error, '微信登录失败')
    }
  }

  async function logInWithPassword(mobile: string, password: string, ifForgot: boolean) {
    const tellResult = (ifSuccessLogin: boolean) =>
      Sensors.track(SensorsEvent.RegistAccount, { ifForgot, ifSuccessLogin })
    const subsiteId = getSubsiteText() ?? ''
    try {
      const { data } = await showLoadingWhile({ title: '登录中', mask: true }, () =>
        passportsV2LoginPassword({ password, mobile, subsiteId }),
      )
      rememberConsent()
      initMemberDataV2(data).catch(captureException)
      const leaving = leave(data)
      tellResult(true)
      await leaving
    } catch (error) {
      requestErrorHandler(error)
      tellResult(false)
    }
  }

  return { logInWithCode, logInWithPassword, logInWithWechat }
}
