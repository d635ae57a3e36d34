import {
  countInvitation,
  invitationCodeOf,
  invitationIds,
} from '../sample-mall/campaigns/records/invitations'
import { sharePageIds } from '../sample-mall/campaigns/records/sharePages'
import { memberIds } from '../sample-mall/member/memberIds'
import { memberById } from '../sample-mall/member/members'
import { leaveAppUntil } from './support/leaveAppUntil'
import { logIn } from './support/logIn'
import { openApp } from './support/openApp'
import { refuse } from './support/refuse'

const invitation = `/subpackages/invite-reward/pages/detail/index?id=${invitationIds.running}`

test('a friend registers by an invitation; the inviter sees them, and saves the poster', async () => {
  const code = invitationCodeOf(invitationIds.running, 1)
  const friend = await openApp(`${invitation}&shareCode=${code}`)
  await friend.tap('帮TA一下，领取精彩好礼')
  await logIn(friend, '13911115678')
  const registered = friend.page.waitForResponse('**/passports/v2/register')
  await friend.tap('跳过')
  await registered

  const inviter = await openApp(invitation, { member: true })
  await inviter.find('恭喜您成功邀请3名好友')
  await inviter.back()
  await inviter.find('恭喜你成功邀请4名好友')
  const row = inviter.page.getByText('枫友5678').first().locator('..')
  expect(await row.textContent()).toContain('成功')
  await inviter.tap('立即邀请')
  await inviter.find(`注册时填写邀请码${code}哦～`)
  await inviter.tap('保存图片')
  await inviter.find('保存成功')
})

test('a visitor who wants to invite logs in, and finds the poster with their code', async () => {
  const phone = await openApp(invitation)
  await refuse(phone, '**/invitations/*/share_code')
  await phone.tap('立即邀请')
  await logIn(phone, '13800000002')
  await phone.find('邀请码加载失败')
  // Without the code, friends would register for nobody.
  expect(await phone.page.getByRole('button', { name: '保存图片' }).isDisabled()).toBe(true)
  await phone.page.unrouteAll()
  await phone.tap('重新加载')
  await phone.find(`注册时填写邀请码${invitationCodeOf(invitationIds.running, 2)}哦～`)
  await phone.tap('朋友圈')
  await phone.tap('去微信')
  countInvitation(invitationCodeOf(invitationIds.running, 2), memberById(memberIds.suXiaoman), 1)
  await phone.tap('发送')
  await phone.find('分享成功')
  await phone.find('恭喜你成功邀请1名好友')
})

test('an invitation that has ended says so only once', async () => {
  const phone = await openApp(invitation, { member: true })
  const notice = phone.page.getByText('活动已结束')
  const ended = `/subpackages/invite-reward/pages/detail/index?id=${invitationIds.ended}`
  await Promise.all([notice.waitFor(), phone.open(ended)])
  await notice.waitFor({ state: 'detached' })
  await leaveAppUntil(phone, Date.now())
  await phone.settle()
  expect(await notice.count()).toBe(0)
})

test('the visits of a shared page go on to their last page, and its rule leads to the page', async () => {
  const phone = await openApp(`/subpackages/share-page/index?id=${sharePageIds.running}`, { member: true })
  await phone.find('30/8')
  const dates = phone.page.getByText(/^\d{4}-\d\d-\d\d$/)
  for (const last of [11, 23, 29]) await dates.nth(last).evaluate((date) => date.scrollIntoView())
  expect(await dates.count()).toBe(30)
  await phone.page.getByRole('button', { name: '去分享' }).first().tap()
  await phone.page.waitForURL('**/subpackages/topic/index?id=101')
})

test('a topic is shared from its title bar; friends come to see it, and the member earns points', async () => {
  const activity = `/subpackages/share-page/index?id=${sharePageIds.running}`
  const phone = await openApp(activity, { member: true })
  await phone.tap('去分享')
  await phone.page.getByRole('button', { name: '分享', exact: true }).tap()
  await phone.tap('去微信')
  await phone.find('topic/index?id=101&shareCode=share%231%23')
  await phone.tap('发送')
  await phone.find('分享成功')
  await phone.back()
  await phone.find('32/8')
  await phone.open('/subpackages/my-points/index')
  await phone.find('分享有礼')
})
