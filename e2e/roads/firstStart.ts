import { smsCode } from '../../sample-mall/member/members'
import type { Phone } from '../../scripts/phone'
import { openApp } from '../support/openApp'

/** A road is many journeys long. */
export const ROAD_TIME = 300_000

/** A phone on which the app has never run, taken through privacy terms, guide and advert to the home page. */
export async function firstStart() {
  const phone = await openApp('/', { firstStart: true })
  await phone.tap('同意')
  for (const picture of ['一张会员卡', '逛得更尽兴', '开始逛逛']) await phone.tap(picture)
  // The advert also ends by itself, and on a busy machine before the finger is there.
  const skip = phone.page.getByText('跳过')
  await skip.tap({ timeout: 8000 }).catch(() => undefined)
  await skip.waitFor({ state: 'detached' })
  await phone.settle()
  return phone
}

export async function openTab(phone: Phone, name: string) {
  await phone.page.getByRole('tab', { name }).last().tap()
  await phone.settle()
}

/** From a visitor's tab page through the login form. A number that the mall does not know goes on to register. */
export async function sendLoginForm(phone: Phone, mobile: string) {
  await openTab(phone, '我的')
  await phone.tap('点击登录/注册')
  await phone.tap('已阅读并同意用户协议和隐私政策')
  await phone.type('手机号', mobile)
  await phone.tap('获取验证码')
  await phone.type('短信验证码', smsCode)
  await phone.tap('登录/注册')
}

/** Ends in the member centre. */
export async function logIn(phone: Phone, mobile = '13800000001') {
  await sendLoginForm(phone, mobile)
  await phone.page.waitForURL('**/pages/member-center/index')
  await phone.settle()
}
