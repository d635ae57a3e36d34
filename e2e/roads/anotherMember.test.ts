import type { Phone } from '../../scripts/phone'
import { logIn, openAppAs } from '../support/logIn'
import { takeTroubles } from '../support/openApp'
import { firstStart, ROAD_TIME } from './firstStart'
import { arriveAsMember, openCommunity, walk, writeNote } from './ways'

const searched = '栀子花'
const draft = '还没写完的周末'

const by =
  (tab: string, ...taps: string[]) =>
  (phone: Phone) =>
    walk(phone, tab, ...taps)

async function openOwnHome(phone: Phone) {
  await openCommunity(phone)
  await phone.tap('个人主页')
}

/** The way to a page, what it shows of 林夏, and what it shows to 顾北 in its place. */
const places: [way: (phone: Phone) => Promise<void>, hers: string, his: string][] = [
  [by('我的'), '3330.00', '顾北'],
  [by('购物车'), '咖啡滤纸', '您的购物车内还没有任何商品'],
  [by('我的', '个人资料', '管理地址'), '文三路 128 号', '还没有收货地址'],
  [by('我的', '查看全部订单'), '草莓奶油蛋糕', '去支付'],
  [by('我的', '消息中心'), '会员日双倍积分', '通知'],
  [by('首页', '停车缴费'), 'A12345', '添加车辆'],
  [by('首页', '搜索'), searched, '大家都在搜'],
  [openOwnHome, '本地草稿', '顾北'],
]

const shown = ({ page }: Phone, text: string) =>
  page.getByText(text).or(page.getByLabel(text)).filter({ visible: true })

/** With the tab pages that are out of sight, and what the phone has stored. */
const everythingOn = ({ page }: Phone) =>
  page.evaluate(() => document.body.textContent + JSON.stringify(localStorage))

async function readCartBadge(phone: Phone) {
  await walk(phone, '商城', '绒毛小熊')
  const text = await phone.page.getByRole('button', { name: /^购物车/ }).textContent()
  return Number(/\d+/.exec(text ?? '')?.[0] ?? 0)
}

async function leaveTraces(phone: Phone) {
  await walk(phone, '首页', '搜索')
  await phone.type('搜索内容', searched)
  await phone.page.keyboard.press('Enter')
  await phone.find('搜索结果')
  await writeNote(phone, draft)
  await phone.tap('存草稿')
  await phone.tap('保存')
  await phone.find('个人主页')
}

test(
  'after a logout, neither a visitor nor the next member finds anything of the first',
  async () => {
    const phone = await firstStart()
    await arriveAsMember(phone)
    await leaveTraces(phone)
    expect(await readCartBadge(phone)).toBeGreaterThan(0)
    for (const [way, hers] of places) {
      await way(phone)
      await shown(phone, hers).first().waitFor()
    }

    await walk(phone, '我的', '个人资料', '退出登录')
    await phone.find('点击登录/注册')
    const left = await everythingOn(phone)
    const traces = ['林夏', '13800000001', '活动提醒', draft, ...places.map(([, hers]) => hers)]
    expect(traces.filter((trace) => left.includes(trace))).toEqual([])
    expect(await readCartBadge(phone)).toBe(0)

    await walk(phone, '我的')
    await arriveAsMember(phone, '13800000002')
    expect(await readCartBadge(phone)).toBe(0)
    for (const [way, hers, his] of places) {
      await way(phone)
      await phone.find(his)
      await phone.settle()
      expect(await shown(phone, hers).allTextContents()).toEqual([])
    }
    await openCommunity(phone)
    await phone.tap('新笔记')
    expect(await (await phone.find('标题')).inputValue()).toBe('')
    expect(await phone.page.getByLabel('第1张图片').count()).toBe(0)
    expect(takeTroubles()).toEqual([])
  },
  ROAD_TIME,
)

test('a change of account without a logout leaves nothing of the first either', async () => {
  const phone = await openAppAs('13800000001')
  await walk(phone, '购物车')
  await phone.find('咖啡滤纸')
  await walk(phone, '我的', '个人资料', '切换账号登录')
  await logIn(phone, '13800000002')
  await phone.page.waitForURL('**/my-profile/index*')
  await phone.find('138******02')

  await walk(phone, '购物车')
  await phone.find('您的购物车内还没有任何商品')
  expect(await everythingOn(phone)).not.toMatch(/林夏|13800000001|咖啡滤纸/)
  expect(takeTroubles()).toEqual([])
})
