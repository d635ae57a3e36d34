import type { Locator } from 'playwright-core'

import { flipCardIds, openBoxIds } from '../sample-mall/games/records/gameIds'
import type { Phone } from '../scripts/phone'
import { anotherGesture } from './support/anotherGesture'
import { holdBack } from './support/holdBack'
import { watchBodies } from './support/listen'
import { fillInLogin } from './support/logIn'
import { openApp } from './support/openApp'
import { refuseOnce } from './support/refuse'
import { tapTwice } from './support/tapTwice'

const openBox = (page: string, id: number) => `/subpackages/market/open-box/pages/${page}/index?id=${id}`
const flipCard = `/subpackages/market/flip-card/index?id=${flipCardIds.running}`

const button = ({ page }: Phone, name: string) => page.getByRole('button', { name, exact: true })

/** Taps twice at once, and gives a watch that runs from the first tap. */
async function timeTwoTaps(target: Locator) {
  const start = Date.now()
  await tapTwice(target)
  return () => Date.now() - start
}

/** The app's player is no part of the document: it is caught when it plays. */
async function listen({ page }: Phone) {
  await page.evaluate(() => {
    const { play } = HTMLMediaElement.prototype
    HTMLMediaElement.prototype.play = function (this: HTMLMediaElement) {
      Object.assign(window, { player: this })
      return play.call(this)
    }
  })
  return (state: 'playing' | 'silent') =>
    page.waitForFunction((wanted) => {
      const { player } = window as { player?: HTMLMediaElement }
      return wanted === 'playing' ? player?.paused === false && player.currentTime > 0 : player?.paused
    }, state)
}

test("a visitor with a friend's link helps once, after the login, and a double tap opens one box", async () => {
  const phone = await openApp()
  const helps = watchBodies(phone, 'POST', '/help_records')
  const draws = watchBodies(phone, 'POST', '/lotteries')
  await phone.tap('活动集市')
  await phone.tap('开盒助力')
  await phone.tap('点击进入')
  await fillInLogin(phone)
  expect(helps).toEqual([])
  await Promise.all([phone.find('助力成功'), phone.tap('登录/注册')])

  await phone.tap('点击进入')
  await phone.find('剩余开盒机会：2次')
  await phone.find('我的积分：2680')
  const elapsed = await timeTwoTaps(button(phone, '开盒'))
  await phone.page.getByRole('dialog', { name: '奖品' }).waitFor()
  expect(elapsed()).toBeGreaterThanOrEqual(3000)
  await button(phone, '关闭').tap()
  await phone.find('剩余开盒机会：1次')
  await phone.find('我的积分：2730')
  expect(draws).toHaveLength(1)

  await phone.tap('中奖记录')
  await phone.find('发放失败')
  await phone.tap('继续开盒')
  await phone.tap('邀请')
  await phone.tap('去微信')
  await phone.find(`name=${encodeURIComponent('开盒有礼')}&helpMemberId=1&subsiteId=1`)
  expect(helps).toEqual([{ object_id: String(openBoxIds.running), help_member_id: '2', type: 'OPEN_BOX' }])
})

test('the music goes on after a refused entry, follows into the game, and ends with it', async () => {
  const phone = await openApp(undefined, { member: true })
  const music = await listen(phone)
  await phone.tap('好运游乐场')
  await phone.tap('新客开盒')
  await music('playing')
  await phone.tap('点击进入')
  await phone.find('您已参与开盒有礼，不能再参与本活动')
  await music('playing')
  await phone.tap('背景音乐')
  await music('silent')

  await phone.back()
  await phone.tap('爆款开盒')
  await phone.tap('点击进入')
  await phone.page.waitForURL('**/detail/index?*isOpenAudio=true')
  await button(phone, '开盒').waitFor()
  await music('playing')
  await phone.back()
  await music('silent')
})

test('a door that opens after the member has gone on leads nowhere', async () => {
  const phone = await openApp(undefined, { member: true })
  await phone.tap('好运游乐场')
  await phone.tap('爆款开盒')
  const open = await holdBack(phone, '**/repel_activities*')
  await Promise.all([phone.page.waitForRequest('**/repel_activities*'), phone.tap('点击进入')])
  await phone.back()
  await phone.find('爆款开盒')
  const left = phone.page.url()
  await Promise.all([phone.page.waitForResponse('**/repel_activities*'), open()])
  await phone.page.waitForTimeout(500)
  expect(phone.page.url()).toBe(left)
})

test('without chances the box asks for points, and a chance whose draw is refused stays', async () => {
  const phone = await openApp(openBox('detail', openBoxIds.excluded), { member: true })
  await button(phone, '开盒').tap()
  await button(phone, '关闭').tap()
  await phone.find('剩余开盒机会：0次')
  await refuseOnce(phone, '**/lotteries', '开盒人数过多')
  await button(phone, '开盒').tap()
  await phone.find('本次开盒将消耗200积分')
  await Promise.all([phone.find('开盒人数过多'), phone.tap('确定')])
  await phone.find('剩余开盒机会：1次')
})

test('a refused card stays playable; a drawn one turns before the rest, and all are dealt anew', async () => {
  const phone = await openApp(flipCard, { member: true })
  const draws = watchBodies(phone, 'POST', '/lotteries')
  const turned = phone.page.getByRole('button', { name: /已翻开/, includeHidden: true })
  await refuseOnce(phone, '**/lotteries', '翻牌人数过多')
  await Promise.all([phone.find('翻牌人数过多'), button(phone, '第5张牌').tap()])

  await anotherGesture(phone)
  const elapsed = await timeTwoTaps(button(phone, '第5张牌'))
  await turned.first().waitFor()
  expect(elapsed()).toBeGreaterThanOrEqual(1000)
  await phone.find('恭喜您获得')
  expect(elapsed()).toBeGreaterThanOrEqual(3000)
  expect(await turned.count()).toBe(9)
  await button(phone, '关闭').tap()
  await phone.find('今日剩余1次翻牌机会')
  expect(await turned.count()).toBe(0)
  expect(draws).toHaveLength(2)
})

test('where the server names no count of shares, it decides on the draw, and sharing stays on offer', async () => {
  const phone = await openApp(undefined, { member: true })
  const counts = { available_times: 0, share_available_times: null, point_exchange_available_times: 0 }
  await phone.page.route('**/mine/lottery_times*', (route) => route.fulfill({ json: counts }))
  await refuseOnce(phone, '**/lotteries', '今天的机会已用完')
  await phone.tap('好运游乐场')
  await phone.tap('翻牌赢好礼')
  await phone.find('去分享')
  await Promise.all([phone.find('今天的机会已用完'), button(phone, '第5张牌').tap()])
})

test('a completed share and a purchase each earn a card, and a refused purchase says why', async () => {
  const phone = await openApp(flipCard, { member: true })
  await phone.tap('去分享')
  await phone.tap('去微信')
  await phone.tap('发送')
  await phone.find('分享获得翻牌机会（1/2）')

  await refuseOnce(phone, '**/by_point', '积分账户已冻结')
  await phone.tap('去兑换')
  await Promise.all([phone.find('积分账户已冻结'), phone.tap('确定')])
  await phone.tap('去兑换')
  await phone.find('本次将消耗150积分兑换1次翻卡机会')
  await phone.tap('确定')
  await phone.find('150积分兑换1次翻牌机会（1/2）')
})

test('the points that a box has won are not told before it has opened', async () => {
  const phone = await openApp(openBox('detail', openBoxIds.running), { member: true })
  const before = await phone.page.getByText(/^我的积分：/).innerText()
  await phone.tap('开盒')
  await phone.tap('中奖记录')
  await phone.page.waitForURL('**/open-box/pages/records/index*')
  // The page reads the points again when the member comes back to it.
  await phone.back()
  const told = await phone.page.evaluate(async () => {
    const texts = new Set<string | undefined>()
    while (document.querySelector('[aria-label="正在开盒"]')) {
      texts.add(/我的积分：.*/.exec(document.body.innerText)?.[0])
      await new Promise(requestAnimationFrame)
    }
    return [...texts]
  })
  expect(told.filter((text) => text && text !== before)).toEqual([])
  await phone.find('奖品')
})
