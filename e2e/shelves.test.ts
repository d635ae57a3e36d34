import { shelfTopicIds } from '../sample-mall/mall/pages/topics/shelfTopics'
import { watchAllQueries } from './support/listen'
import { fillInLogin } from './support/logIn'
import { openApp } from './support/openApp'

const topic = (id: number) => `/subpackages/topic/index?id=${id}`

test('the button of a flash sale fills the cart and opens no page; its card opens the product', async () => {
  const phone = await openApp(topic(shelfTopicIds.flashSales), { member: true })
  await phone.page.getByRole('button', { name: '购买红玫瑰礼盒' }).first().tap()
  await phone.find('添加成功')
  expect(phone.page.url()).toContain('/topic/')
  await phone.page.getByText('红玫瑰礼盒').first().tap()
  await phone.page.waitForURL('**/product-detail/**')
})

test('the online mall asks for its own flash sales, also while the login lies on top', async () => {
  const phone = await openApp('/pages/platform/index')
  await phone.page.getByRole('button', { name: '购买红玫瑰礼盒' }).tap()
  await fillInLogin(phone)
  const asked = phone.page.waitForRequest('**/voluntarily*')
  await phone.tap('登录/注册')
  expect((await asked).url()).toContain('entry=PLATFORM')
})

test('on a narrow card, the label of a price goes to the next line in one piece', async () => {
  const phone = await openApp(topic(shelfTopicIds.goods), { width: 320 })
  const lines = await (
    await phone.find('直降100')
  ).evaluate((label) => {
    const range = document.createRange()
    range.selectNodeContents(label)
    return range.getClientRects().length
  })
  expect(lines).toBe(1)
})

test('the goods of a virtual category come page by page', async () => {
  const phone = await openApp(topic(shelfTopicIds.goods))
  await phone.find('买手精选')
  await phone.settle()
  const end = phone.page.getByText('没有更多')
  for (let turn = 0; turn < 12 && !(await end.isVisible()); turn++) {
    await phone.scroll(5000)
    await phone.settle()
  }
  expect(await end.isVisible()).toBe(true)
})

test('a group is joined on the page of its product', async () => {
  const phone = await openApp('/pages/platform/index', { member: true })
  await phone.tap('一起拼团')
  await phone.page.getByRole('button', { name: '马上拼' }).first().tap()
  await phone.page.waitForURL('**/product-detail/**')
})

test('a coupon that is sold goes from its shelf to its own checkout', async () => {
  const phone = await openApp('/pages/home/index', { member: true })
  await phone.tap('搜索')
  await phone.page.getByRole('button', { name: /^购买/ }).first().tap()
  await phone.find('立即支付')
})

test('the shelves of coupons and of presales sell what stands on them', async () => {
  const phone = await openApp('/pages/platform/index', { member: true })
  const shelf = phone.page.getByRole('heading', { name: '好物清单' })
  await shelf.locator('..').getByText('更多').tap()
  await phone.tap('阳澄湖大闸蟹 8 只')
  await phone.find('立即购买')
  await phone.back()
  await phone.tap('购买100 元全场代金券')
  await phone.find('立即支付')
})

test('the goods of a merchant come ten at a time, and a page that failed is asked for again', async () => {
  const phone = await openApp('/subpackages/merchant/index?merchantId=114&subsiteId=1')
  const buttons = phone.page.getByRole('button', { name: /^购买/ })
  await buttons.first().waitFor()
  expect(await buttons.count()).toBe(10)

  const asked: (string | null)[] = []
  await phone.page.route(/merchant_id=114.*[?&]page=/, (route) => {
    asked.push(new URL(route.request().url()).searchParams.get('page'))
    return asked.length === 1
      ? route.fulfill({ status: 400, json: { message: '稍后再试' } })
      : route.continue()
  })
  for (let turn = 0; turn < 12 && (await buttons.count()) < 20; turn++) {
    await phone.scroll(-600)
    await phone.settle()
    await phone.scroll(9000)
    await phone.settle()
  }
  expect(asked.slice(0, 2)).toEqual(['2', '2'])
  expect(await buttons.count()).toBeGreaterThanOrEqual(20)
})

test('a flash sale begins by the clock, without a request', async () => {
  const phone = await openApp(topic(shelfTopicIds.flashSales), { member: true })
  const { page } = phone
  const inTwoColumns = page.getByRole('link', { name: '无线游戏手柄' }).first()
  await inTwoColumns.getByText(/还有.*开始/).waitFor()
  const queries = await watchAllQueries(phone)
  await page.clock.setFixedTime(Date.now() + 6.5 * 60 * 60 * 1000)
  await inTwoColumns.getByText(/还剩.*结束/).waitFor()
  expect(queries).toEqual([])
})
