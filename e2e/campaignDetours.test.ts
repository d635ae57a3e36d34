import { cardCollectionIds } from '../sample-mall/campaigns/records/cardCollections'
import { invitationCodeOf, invitationIds } from '../sample-mall/campaigns/records/invitations'
import { lotteryCodeIds } from '../sample-mall/campaigns/records/lotteryCodeActivities'
import { stampCardIds } from '../sample-mall/campaigns/records/stampCards'
import type { Phone } from '../scripts/phone'
import { logIn } from './support/logIn'
import { openApp } from './support/openApp'

const lottery = '/subpackages/lottery-code/index'
const cards = '/subpackages/card-collection/index'
const fromGuBei = 'memberId=2&nickname=%E9%A1%BE%E5%8C%97'

const chooseOtherMall = (phone: Phone) =>
  phone.page.getByRole('dialog', { name: '当前活动不适用您所在的门店' }).getByText(/滨江/).tap()

test("a visitor with a friend's lottery link logs in, and then helps", async () => {
  const phone = await openApp(`${lottery}?id=${lotteryCodeIds.running}&${fromGuBei}&shareType=help`)
  await logIn(phone)
  await phone.tap('为好友助力')
  await phone.find('恭喜你获得1个抽奖码')
})

test("who registers on the way to a friend's link, and leaves the card for later, helps all the same", async () => {
  const phone = await openApp('/subpackages/topic/index?id=285')
  await phone.tap('抽奖助力')
  await logIn(phone, '13911114444')
  await phone.tap('跳过')
  await phone.find('新会员开卡')
  await phone.back()
  await phone.page.waitForURL('**/lottery-code/index?**')
  // The welcome gift may lie above it.
  await phone.page.getByRole('button', { name: '为好友助力' }).evaluate((help: HTMLElement) => help.click())
  await phone.find('恭喜你获得1个抽奖码')
})

test('a visitor logs in, changes to the mall of a lottery, and buys a code with points', async () => {
  const phone = await openApp(`${lottery}?id=${lotteryCodeIds.running}&subsiteId=2`)
  await logIn(phone)
  await chooseOtherMall(phone)
  await phone.settle()
  await phone.tap('积分兑换抽奖码')
  await phone.find('本次兑换将消耗')
  await phone.tap('确定')
  await phone.find('恭喜你获得1个抽奖码')
})

test("a visitor logs in and helps with a friend's cards", async () => {
  const phone = await openApp(`${cards}?id=${cardCollectionIds.pieces}&${fromGuBei}&type=ACCESS_INVITE_HELP`)
  await logIn(phone)
  await phone.find('你的助力会让TA获得更多卡片哦～')
  await phone.tap('为好友助力')
  await phone.find('助力成功')
})

test('an invitation to collect cards waits for the right mall, and records no help', async () => {
  const phone = await openApp(
    `${cards}?id=${cardCollectionIds.otherMall}&${fromGuBei}&type=ACCESS_INVITE_REGISTER`,
    { member: true },
  )
  const calls: string[] = []
  phone.page.on('request', (request) => calls.push(request.url()))
  await chooseOtherMall(phone)
  await phone.settle()
  await phone.tap('我也要玩')
  await phone.page.getByRole('dialog').waitFor({ state: 'detached' })
  await phone.find('集卡攻略')
  expect(calls.filter((url) => url.includes('help_records'))).toEqual([])
})

test("an inviter's code is fetched once she is in a mall that takes part", async () => {
  const phone = await openApp(`/subpackages/invite-reward/pages/detail/index?id=${invitationIds.otherMall}`, {
    member: true,
  })
  await chooseOtherMall(phone)
  await phone.settle()
  await phone.tap('立即邀请')
  await phone.find(`注册时填写邀请码${invitationCodeOf(invitationIds.otherMall, 1)}哦～`)
})

test("a stamp card's rewards and records go on to their last pages", async () => {
  const phone = await openApp(`/subpackages/collection-points/index?id=${stampCardIds.running}`, {
    member: true,
  })
  const rewards = phone.page.getByRole('button', { name: /^(去兑换|已抢光)/ })
  for (const last of [9, 19, 22]) await rewards.nth(last).evaluate((reward) => reward.scrollIntoView())
  await phone.find('没有更多')
  expect(await rewards.count()).toBe(23)

  await phone.tap('集点明细')
  await phone.find('消费集点')
  await phone.scroll(5000)
  await phone.find('90.5元')
})

test('a browse task rests while its page is covered, and is reported once', async () => {
  const phone = await openApp('/', { member: true })
  await phone.page.clock.install()
  await phone.open('/subpackages/check-in/index')
  let reports = 0
  phone.page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().includes('browse_record')) reports += 1
  })
  await phone.tap('逛逛品牌馆 去完成')
  await phone.find('s后可领取')
  await phone.tap('¥')
  await phone.page.waitForURL('**/product-detail/**')
  await phone.settle()
  await phone.page.clock.fastForward(20_000)
  await phone.back()
  await phone.find('s后可领取')
  expect(reports).toBe(0)

  await phone.page.getByText('浏览完成，获得5积分').waitFor({ timeout: 20_000 })
  await phone.back()
  await phone.find('逛逛品牌馆 明日再来')
  expect(reports).toBe(1)
})
