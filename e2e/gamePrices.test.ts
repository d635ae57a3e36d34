import type { Route } from 'playwright-core'

import {
  lotteryCodeActivityById,
  lotteryCodeIds,
} from '../sample-mall/campaigns/records/lotteryCodeActivities'
import { days } from '../sample-mall/clock'
import { flipCardIds, openBoxIds, scratchCardIds, wheelIds } from '../sample-mall/games/records/gameIds'
import { gameById } from '../sample-mall/games/records/games'
import { openApp } from './support/openApp'

const allowanceOf = (id: number) => gameById(id).allowance
const onlyForPoints = { available_times: 0, share_available_times: 0, point_exchange_available_times: 1 }

test.each([
  ['wheel-draw/pages/detail', wheelIds.running, '抽奖', allowanceOf],
  ['scratch-card', scratchCardIds.running, '用积分刮奖', allowanceOf],
  ['market/flip-card', flipCardIds.running, '去兑换', allowanceOf],
  ['market/open-box/pages/detail', openBoxIds.running, '开盒', allowanceOf],
  ['lottery-code', lotteryCodeIds.running, /积分兑换抽奖码/, lotteryCodeActivityById],
])('%s asks for as many points as it takes by now', async (game, id, label, priceOf) => {
  const phone = await openApp('/', { member: true })
  await phone.page.route('**/mine/lottery_times*', (route) => route.fulfill({ json: onlyForPoints }))
  await phone.open(`/subpackages/${game}/index?id=${id}`)
  const button = phone.page.getByRole('button', { name: label, exact: true })
  await button.waitFor()
  priceOf(id).price = 321
  await button.tap()
  await phone.page.getByText(/^本次.*消耗321积分/).waitFor()
})

test.each([
  ['scratch-card', scratchCardIds.running, ['用积分刮奖', '确定']],
  ['market/open-box/pages/detail', openBoxIds.running, ['开盒']],
])('%s reads the points again that were too few for a tap', async (game, id, steps) => {
  const phone = await openApp('/', { member: true })
  let points = 7
  await phone.page.route('**/point_amount*', (route) => route.fulfill({ json: points }))
  await phone.page.route('**/mine/lottery_times*', (route) => route.fulfill({ json: onlyForPoints }))
  await phone.open(`/subpackages/${game}/index?id=${id}`)
  await phone.find('我的积分：7')
  points = 500
  for (const step of steps) await phone.tap(step)
  await phone.find('我的积分：500')
})

test('a chance that was bought shows, although the counts that are read then are from before', async () => {
  const phone = await openApp('/', { member: true })
  await phone.page.route('**/mine/lottery_times*', (route) => route.fulfill({ json: onlyForPoints }))
  await phone.open(`/subpackages/market/flip-card/index?id=${flipCardIds.running}`)
  for (const step of ['去兑换', '确定']) await phone.tap(step)
  await phone.find('剩余1次翻牌机会')
})

test('whoever leaves a game before its price is there is not asked for points on the next page', async () => {
  const phone = await openApp('/', { member: true })
  await phone.page.route('**/mine/lottery_times*', (route) => route.fulfill({ json: onlyForPoints }))
  await phone.open(`/subpackages/wheel-draw/pages/detail/index?id=${wheelIds.running}`)
  const question = new Promise<Route>((hold) =>
    phone.page.route('**/wheel_draw_activities/*', hold, { times: 1 }),
  )
  await phone.page.getByRole('button', { name: '抽奖', exact: true }).tap()
  const price = await question
  await phone.tap('返回')
  await phone.page.waitForURL('**/pages/home/index')
  await price.continue()
  await phone.settle()
  expect(await phone.page.getByText(/^本次.*消耗/).count()).toBe(0)
})

test('a game that was open over midnight offers its new free draws before it takes points', async () => {
  const phone = await openApp('/', { member: true })
  await phone.page.route('**/mine/lottery_times*', (route) => route.fulfill({ json: onlyForPoints }))
  await phone.open(`/subpackages/wheel-draw/pages/detail/index?id=${wheelIds.running}`)
  await phone.page.getByText(/积分兑换1次/).waitFor()
  await phone.page.unrouteAll()
  await phone.page.clock.setSystemTime(Date.now() + days(1))
  await phone.page.getByRole('button', { name: '抽奖', exact: true }).tap()
  await phone.find('今日剩余抽奖次数：3')
  expect(await phone.page.getByText(/^本次.*消耗/).count()).toBe(0)
})
