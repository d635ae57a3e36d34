import { fromNow, hours, onDay, timeText } from '../sample-mall/clock'
import { goodsIdOf } from '../sample-mall/goods/records/goods'
import { productIds } from '../sample-mall/goods/records/productIds'
import { dealsTopicId } from '../sample-mall/mall/pages/topics/deals'
import { feedCategoryId } from '../sample-mall/promotions/records/feedCategory'
import { flashSales } from '../sample-mall/promotions/records/flashSales'
import { presaleIds } from '../sample-mall/promotions/records/presales'
import type { Phone } from '../scripts/phone'
import { watchBodies } from './support/listen'
import { openApp } from './support/openApp'
import { refuseOnce } from './support/refuse'
import { setClock } from './support/setClock'

const abroad = { timeZone: 'America/New_York' }
const deals = `/subpackages/topic/index?id=${dealsTopicId}`
const feedAt = (productId: number, page = 1) =>
  `/subpackages/feed-flow/index?source=virtualCategoryProduct&virtualCategoryIds=${feedCategoryId}` +
  `&page=${page}&initProductId=${productId}&initGoodsId=${goodsIdOf(productId)}`

const button = ({ page }: Phone, name: string) => page.getByRole('button', { name, exact: true })

/** Waits until the feed has come to rest on a product. */
async function expectOnScreen({ page }: Phone, name: string) {
  const heading = page.getByRole('heading', { name })
  await heading.waitFor()
  await page.waitForFunction(
    (element) => {
      const { top, bottom } = element!.getBoundingClientRect()
      return top > innerHeight - 120 && bottom < innerHeight - 60
    },
    await heading.elementHandle(),
  )
}

test('at 15:30 the flash sales open on 14:00, and a row opens its product and outlives a lost answer', async () => {
  const phone = await openApp(deals, { member: true })
  const { page } = phone
  await setClock(phone, onDay(0, '15:30'))
  await phone.open('/subpackages/flash-sale/index')
  await page.getByRole('tab', { name: '14:00', selected: true }).waitFor()
  const slots = await page.getByRole('tab', { name: ':00' }).allTextContents()
  expect(slots).toEqual(['10:00不能错过', '14:00抢购中', '20:00即将开始'])
  await phone.find('仅剩999件 | 抢')

  await phone.tap('明日预告')
  await page.getByRole('tab', { name: '00:00', selected: true }).waitFor()
  await phone.tap('城市通勤背包')
  await page.waitForURL('**/product-detail/**productId=2605*')

  await page.route('**/favorites', (route) => route.fulfill({ status: 504 }))
  await phone.tap('收藏')
  await phone.find('网络异常')
  await refuseOnce(phone, '**/time_list')
  await Promise.all([page.waitForResponse('**/time_list'), phone.back()])
  await phone.settle()
  await phone.find('城市通勤背包')
})

test('the feed keeps its goods on screen when an earlier page arrives, and adds those to the cart', async () => {
  const phone = await openApp(deals, { member: true })
  const { page } = phone
  const asked: (string | null)[] = []
  let release = () => {}
  const held = new Promise<void>((resolve) => (release = resolve))
  await page.route(/virtual_category_ids=/, async (route) => {
    asked.push(new URL(route.request().url()).searchParams.get('page'))
    if (asked.at(-1) === '1') await held
    await route.continue()
  })

  const first = page.waitForRequest(/virtual_category_ids=.*&page=1/)
  await phone.tap('刷春装')
  await expectOnScreen(phone, '湖蓝连衣裙')
  await page.mouse.move(195, 400)
  await page.mouse.wheel(0, 500)
  await expectOnScreen(phone, '缓震跑鞋')
  release()
  await (await first).response()
  await phone.settle()
  expect(asked).toEqual(['3', '2', '1'])
  await expectOnScreen(phone, '缓震跑鞋')

  const added = page.waitForRequest(
    (request) => request.method() === 'POST' && request.url().includes('CART'),
  )
  await button(phone, '加入购物车').tap()
  await phone.tap('确认')
  await phone.find('添加成功')
  expect((await added).postData()).toContain(String(goodsIdOf(productIds.runningShoes)))
})

test('what is kept and reserved in the feed shows there, and in 我的预约', async () => {
  const phone = await openApp(feedAt(productIds.presaleReserving), { member: true, ...abroad })
  const reservations = watchBodies(phone, 'POST', '/reserve_records')
  const before = timeText()
  await button(phone, '立即预约').tap()
  await button(phone, '已预约').waitFor()
  const reservedAt = String(reservations[0]!.reserve_date_time)
  expect([before, reservedAt, timeText()].sort()[1]).toBe(reservedAt)
  await button(phone, '收藏').tap()
  await button(phone, '已收藏').waitFor()

  await phone.open(deals)
  await phone.tap('我的预约')
  await phone.find('城市限定球鞋')
})

test('who has reserved goods buys them as such in the feed, although their detail does not come', async () => {
  const phone = await openApp('/', { member: true })
  await phone.page.route('**/front/v2/products/**', (route) => route.fulfill({ status: 500, json: {} }))
  await phone.open(feedAt(productIds.presaleBuying, 2))
  const panel = phone.page.getByRole('heading', { name: '十五年陈酿黄酒' }).locator('../..')
  await panel.getByRole('button', { name: '立即购买' }).tap()
  await phone.tap('确认')
  await phone.page.waitForURL(`**/my-checkout/**orderType=RESERVE&activityId=${presaleIds.buying}`)
})

test('goods have a heart only where it is known whether the member keeps them', async () => {
  const phone = await openApp(deals, { member: true })
  await phone.page.route('**/api/favorites?*', (route) => route.fulfill({ status: 500, json: {} }))
  for (const address of [
    feedAt(productIds.couponGroup),
    `/subpackages/product-detail/index?productId=${productIds.couponGroup}`,
  ]) {
    await phone.open(address)
    await phone.page.getByRole('button', { name: /^我来开团/ }).waitFor()
    expect(await phone.page.getByRole('button', { name: '收藏' }).count()).toBe(0)
  }
})

test('a group of coupons goes from the feed to the checkout of coupons', async () => {
  const phone = await openApp(feedAt(productIds.couponGroup), { member: true })
  await phone.page.getByRole('button', { name: '我来开团' }).tap()
  await phone.page.waitForURL('**/virtual-checkout/**type=GROUP_BUYING_COUPON*')
})

test('a reserved product leads from its list to the buyers', async () => {
  const phone = await openApp(deals, { member: true })
  await phone.tap('预约抢购')
  await phone.tap('十五年陈酿黄酒')
  await phone.tap('购买会员公示')
  await phone.find('138******00')
})

test('a failed page of groups is asked for again, and a row of the last page opens its product', async () => {
  const phone = await openApp(deals)
  const asked: (string | null)[] = []
  await phone.page.route('**/group_buying_proucuts?*', (route) => {
    asked.push(new URL(route.request().url()).searchParams.get('page'))
    return asked.length === 2 ? route.fulfill({ status: 400, json: { message: '请稍后' } }) : route.continue()
  })
  await phone.tap('拼团更优')
  await phone.find('东北椴树蜜')
  for (let tries = 0; tries < 12 && !asked.includes('3'); tries++) await phone.swipe('up')
  expect(asked).toEqual(['1', '2', '2', '3'])
  await phone.swipe('up')
  await phone.settle()
  await phone.tap('松饼预拌粉')
  await phone.page.waitForURL('**/product-detail/**')
  await phone.find('我来开团')
})

test('a reminder is promised only once it is stored', async () => {
  const phone = await openApp(feedAt(productIds.notYetOnSale), { member: true })
  await refuseOnce(phone, /remind/, '提醒已满')
  await button(phone, '提醒我').tap()
  await phone.find('提醒已满')
  await button(phone, '提醒我').tap()
  await phone.find('订阅成功，将在开售5分钟前提醒您')
})

test('abroad, the reminder of a flash sale is set to the time of the mall', async () => {
  const productId = productIds.couponPackage
  const startsAt = fromNow(hours(6))
  flashSales.push({ ...flashSales[0]!, id: 499, productId, startsAt, endsAt: fromNow(hours(9)) })
  const page = `/subpackages/product-detail/index?productId=${productId}&goodsId=${goodsIdOf(productId)}`
  const phone = await openApp(page, { member: true, ...abroad })
  const reminders = watchBodies(phone, 'POST', /message_reminds/)
  await button(phone, '提醒').tap()
  await phone.find('订阅成功，将在开售5分钟前提醒您')
  expect(reminders).toMatchObject([{ remind_time: timeText(startsAt) }])
})

test('presales that cannot be loaded are told as closed, and the page is left', async () => {
  const phone = await openApp(deals, { member: true })
  await phone.page.route('**/presale_activities*', (route) => route.fulfill({ json: {} }))
  await phone.tap('预约抢购')
  await phone.find('该门店暂未开启活动')
  await phone.tap('知道了')
  await phone.page.waitForURL('**/topic/**')
})
