import { smsCode } from '../../sample-mall/member/members'
import type { Phone } from '../../scripts/phone'
import { openApp } from './openApp'

interface LoginOptions {
  /** The sample mall takes its code unasked, which spares most journeys a call. */
  asksForCode?: boolean
}

/** Leaves the last tap to a journey that listens for what follows it. */
export async function fillInLogin(phone: Phone, mobile = '13800000001', { asksForCode }: LoginOptions = {}) {
  await phone.tap('已阅读并同意用户协议和隐私政策')
  await phone.type('手机号', mobile)
  if (asksForCode) await phone.tap('获取验证码')
  await phone.type('短信验证码', smsCode)
}

/** On the login page, wherever it was opened from. */
export async function logIn(phone: Phone, mobile?: string, options?: LoginOptions) {
  await fillInLogin(phone, mobile, options)
  await phone.tap('登录/注册')
}

/** A phone on which that member has just logged in, at the home page. */
export async function openAppAs(mobile: string) {
  const phone = await openApp('/subpackages/login/pages/login-choice/index')
  await logIn(phone, mobile)
  await phone.page.waitForURL('**/pages/home/index')
  // The next start would ask for the consent again if the app ended before it is kept.
  await phone.page.waitForFunction(() => localStorage.getItem('article_version'))
  return phone
}
