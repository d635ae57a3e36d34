import { recordHelp } from '../sample-mall/campaigns/records/helps'
import { memberIds } from '../sample-mall/member/memberIds'
import { bargainIds } from '../sample-mall/promotions/records/bargains'
import { button, endCashPayment } from './support/cashierSteps'
import { leaveAppUntil } from './support/leaveAppUntil'
import { watchBodies } from './support/listen'
import { logIn } from './support/logIn'
import { openApp } from './support/openApp'
import { tapTwice } from './support/tapTwice'

const HELP = '帮TA砍一刀'
const page = (id: number) => `/subpackages/market/bargain/pages/detail/index?id=${id}`

test('a member bargains with friends, each of whom helps once, and buys at the price that they have reached', async () => {
  const phone = await openApp(undefined, { member: true })
  const starts = watchBodies(phone, 'POST', '/bargain_records')
  for (const way of ['商城', '砍价专场', '铸铁平底锅']) await phone.tap(way)
  await phone.find('邀请好友帮砍')
  await tapTwice(button(phone, '砍价拿'))
  await phone.find('还没有好友帮砍')
  expect(starts).toEqual([{ activity_id: String(bargainIds.running) }])

  await phone.tap('立即邀请')
  await phone.tap('去微信')
  const card = await (await phone.find('bargain/pages/detail')).innerText()
  await phone.tap('发送')
  await phone.find('分享成功')

  const friend = await openApp(/\/subpackages\S+/.exec(card)![0])
  const helps = watchBodies(friend, 'POST', '/item')
  await friend.tap(HELP)
  await logIn(friend, '13800000002')
  await friend.find('当前价 ￥269.00')
  expect(helps).toHaveLength(0)
  await tapTwice(button(friend, HELP))
  await friend.find('助力成功')
  await friend.find('当前价 ￥184.00')
  expect(await button(friend, '已帮TA砍价').isDisabled()).toBe(true)
  await friend.page.reload()
  await friend.tap(HELP)
  await friend.find('您已经为TA助力过了')
  expect(helps).toHaveLength(2)

  const help = { kind: 'BARGAIN', activityId: bargainIds.running, sharerId: memberIds.linXia } as const
  recordHelp({ ...help, helperId: memberIds.suXiaoman })
  await leaveAppUntil(phone, Date.now())
  await phone.find('2位好友已帮砍')
  await phone.tap('立即购买')
  await phone.find('￥99.00')
  await phone.tap('提交订单')
  await phone.tap('微信支付')
  await phone.tap('确认支付')
  await endCashPayment(phone, '支付成功')
  await phone.tap('查看订单')
  await phone.page.waitForURL('**/my-orders/index*')
  await phone.find('铸铁平底锅')
}, 120_000)

test('whoever cancels the order buys again', async () => {
  const phone = await openApp(page(bargainIds.reached), { member: true })
  await phone.tap('立即购买')
  await phone.tap('提交订单')
  await phone.find('确认支付')
  await phone.open(page(bargainIds.reached))
  await phone.tap('查看订单')
  await phone.page.getByRole('button', { name: '取消订单' }).first().tap()
  for (const way of ['不想要了', '确定']) await phone.tap(way)
  await phone.find('订单已成功取消')
  await phone.back()
  await phone.tap('立即购买')
  await phone.find('提交订单')
})

test("a link to no bargaining leaves the way to the member's own", async () => {
  const phone = await openApp(`${page(bargainIds.reached)}&bid=99999&subsiteId=1`, { member: true })
  await phone.find('砍价进度加载失败')
  await phone.tap('砍价拿')
  await phone.find('立即购买')
})
