import { Code128Reader, QRCodeReader } from '@zxing/library'

import { hours } from '../sample-mall/clock'
import { memberIds } from '../sample-mall/member/memberIds'
import { addMember, memberById } from '../sample-mall/member/members'
import { sendMessage } from '../sample-mall/messages/records/messages'
import { leaveAppUntil } from './support/leaveAppUntil'
import { logIn, openAppAs } from './support/logIn'
import { openApp, takeTroubles } from './support/openApp'
import { scan } from './support/scan'

const memberCentre = '/pages/member-center/index'

test('a member who opens the app again is still there, with everything that the mall has for members', async () => {
  const phone = await openApp(memberCentre, { member: true })
  await phone.open(memberCentre)
  for (const shown of ['林夏', '会员卡 金枫会员', '积分 3330.00', '余额券 86.50', '待收货 3', '每日签到'])
    await phone.find(shown)
  expect(takeTroubles()).toEqual([])
})

test('a till reads from the member code what the mall has issued', async () => {
  const phone = await openApp(memberCentre, { member: true, scale: 3 })
  const issued: Record<string, string> = {}
  phone.page.on('response', async (response) => {
    if (/mine\/(qrcode|bar_code)$/.test(response.url())) Object.assign(issued, await response.json())
  })
  await phone.tap('会员码')
  await phone.find('条形码')
  const code = (name: string) => phone.page.getByRole('img', { name })
  expect(await scan(code('二维码'), new QRCodeReader())).toBe(issued.code)
  expect(await scan(code('条形码'), new Code128Reader())).toBe(issued.bar_code)

  await phone.tap('显示卡号')
  await phone.find('NO.8600 0001 00000 001')

  await phone.open('/')
  await phone.tap('会员码')
  await phone.find('两分钟内有效')
  expect(await scan(code('二维码'), new QRCodeReader())).toBe(issued.code)
})

test('nothing of one member shows to the next, not even when nothing new can be loaded', async () => {
  addMember('13900000002', '周予')
  const phone = await openApp(memberCentre, { member: true })
  await phone.find('会员卡 金枫会员')

  await phone.tap('林夏')
  await phone.tap('退出登录')
  // The member centre stays, and asks for nothing that needs a login.
  await phone.find('点击登录/注册')
  await phone.settle()
  expect(takeTroubles()).toEqual([])
  await phone.tap('点击登录/注册')
  const memberData = /membership_card|point_account|coupons|gold_accounts|orders/
  await phone.page.route(memberData, (route) => route.fulfill({ status: 500 }))
  await logIn(phone, '13900000002')

  await phone.find('周予')
  await phone.settle()
  const text = await phone.page.locator('#root').innerText()
  expect(text).not.toMatch(/林夏|金枫|3330|86\.50|6420|派送中/)
})

test('a member of whom the mall tells little keeps her header, her orders and her check-in', async () => {
  const phone = await openApp(memberCentre)
  await phone.tap('点击登录/注册')
  await logIn(phone, '13800000005')
  await phone.find('立即完善资料')
  await phone.tap('关闭')
  for (const shown of ['枫友0005', '会员卡 银枫会员', '待收货 1', '物流 待揽收']) await phone.find(shown)
  await phone.settle()
  expect(await phone.page.locator('#root').innerText()).not.toMatch(/null|undefined/)

  await phone.tap('每日签到')
  await phone.tap('立即签到')
  await phone.find('奖励已放入你的账户')
  await phone.tap('关闭')
  await phone.find('今日已签')
})

test('a member code that cannot be loaded at the till says so in its place', async () => {
  const phone = await openApp(memberCentre, { member: true })
  await phone.page.route(/mine\/qrcode|structures/, (route) => route.abort('internetdisconnected'))
  await phone.tap('会员码')
  await phone.find('请检查网络设置并重试')
  await phone.page.unrouteAll()
  await phone.tap('重新加载')
  await phone.page.getByRole('img', { name: '二维码' }).waitFor()
})

test('a name from another phone, and news that no notification told of, show when the app is taken up again', async () => {
  const member = memberById(memberIds.guBei)
  const phone = await openAppAs(member.mobile)
  await phone.open(memberCentre)
  await phone.find('顾北')
  member.nick_name = '北北'
  sendMessage({ memberId: member.id, type: 'MARKETING', title: '春季上新' })
  // A lost answer to what the member has not asked for covers nothing.
  const lost = phone.page.waitForEvent('requestfailed')
  await phone.page.route('**/mine/profile', (route) => route.abort(), { times: 1 })
  await leaveAppUntil(phone, Date.now() + hours(1))
  await lost
  await phone.settle()
  await leaveAppUntil(phone, Date.now() + hours(2))
  await phone.find('北北')
  await phone.tap('消息中心')
  await phone.page.getByRole('tab', { name: '通知' }).getByLabel('1条未读').waitFor()
})
