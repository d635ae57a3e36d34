import { sleep } from '@/common/pure/promises'
import { configuredPage } from '@/links/webPage'
import { appRouter } from '@/platform/navigation/appRouter'
import { switchTab } from '@/platform/navigation/router'
import { pageUrl, type Params } from '@/platform/navigation/url'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import type { Answer } from '@/services/client'
import {
  postCodeByOldPhone,
  postFrontSms,
  postLoginVerifyCodeToken,
  postLogOff,
  postVerifyCodeOfOldPhone,
  postVerifyCodeToken,
  putLogoff,
  putPayPassword,
} from '@/services/member/accountSecurity'
import { getSubsiteText } from '@/session/login/login'
import { logoutMember } from '@/session/member/member'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { dispatch, getState } from '@/store/store'

import type { NumberProof, SessionProof } from '../../proofs'

/** What a member proves their number for. */
interface Purpose {
  title: string
  heading: string
  /** The label of the button that goes on. */
  next: string
  /** Tells that a member who came from the profile page asks for a code. */
  event?: SensorsEvent
  /** Sends a code; status 200 when it is on its way. */
  sendCode: (number: string, captcha: string) => Answer
  /** Checks the code. Does what it stands before, or gives what opens that. */
  confirm: (code: string, number: string, query: Partial<Params>) => Promise<unknown>
}

const editors = '/subpackages/my-profile/pages'

export const tellCodeRequest = (event: SensorsEvent) =>
  Sensors.track(event, { usercenterFuncType: '获取验证码' })

async function tellSuccess() {
  await sleep(200)
  showToast({ title: '身份验证通过' })
}

const changeMobile: Purpose = {
  title: '已绑定手机',
  heading: '请输入验证码',
  next: '确定',
  event: SensorsEvent.UsercenterChangephoneClick,
  sendCode: (_, captcha) => postCodeByOldPhone(captcha),
  async confirm(code, number, { from = '' }) {
    const { status, data: token } = await postVerifyCodeOfOldPhone({ code, number })
    if (status !== 201) return undefined
    const record: NumberProof = { token }
    const url = pageUrl(`${editors}/mobile-editor/index`, { mobile: number, from })
    return () => appRouter.navigateTo({ url, record, success: tellSuccess })
  },
}

const closeAccount: Purpose = {
  title: '身份验证',
  heading: '请输入验证码',
  next: '确定',
  async sendCode(_, captcha) {
    const answer = await putLogoff(captcha)
    if (answer.status === 200) tellCodeRequest(SensorsEvent.UsercenterChangephoneClick)
    return answer
  },
  confirm: (smsVerifyCode, mobile) =>
    showLoadingWhile({ title: '正在注销', mask: true }, async () => {
      await postLogOff({ mobile, smsVerifyCode })
      dispatch(logoutMember())
      await sleep(200)
      await switchTab({ url: '/pages/member-center/index' })
    }),
}

const setLoginPassword: Purpose = {
  title: '设置登录密码',
  heading: '请完成以下身份认证',
  next: '下一步',
  sendCode: postFrontSms,
  async confirm(code, number, { type = '', from = '' }) {
    const { status, data } = await postLoginVerifyCodeToken({ code, number, subsiteId: getSubsiteText() })
    if (status !== 200) return undefined
    const record: NumberProof = { token: data.token }
    const url = pageUrl(`${editors}/login-password-editor/index`, { mobile: number, type, from })
    return () => appRouter.redirectTo({ url, record, success: tellSuccess })
  },
}

export const setPaymentPassword: Purpose = {
  title: '身份验证',
  heading: '请完成以下身份认证',
  next: '下一步',
  event: SensorsEvent.UsercenterPasswordClick,
  sendCode: (_, captcha) => putPayPassword(captcha),
  async confirm(code, number, { from = '', paymentMode = '', paymentModeName = '' }) {
    const { status } = await postVerifyCodeToken({ code, number })
    if (status !== 201) return undefined
    const record: SessionProof = { userSession: getState().member.entity?.userSession }
    const url = pageUrl(`${editors}/payment-password-editor/index`, {
      mobile: number,
      from,
      paymentMode,
      paymentModeName,
    })
    return () => appRouter.redirectTo({ ...configuredPage(url), record, success: tellSuccess })
  },
}

const purposes: Partial<Record<string, Purpose>> = {
  mobile: changeMobile,
  logout: closeAccount,
  loginPassword: setLoginPassword,
  resetLoginPassword: { ...setLoginPassword, title: '重置登录密码' },
}

/** By the type in the page's address. */
export const getPurpose = (type = '') => purposes[type] ?? setPaymentPassword
