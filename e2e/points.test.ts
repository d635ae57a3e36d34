import { offerIds } from '../sample-mall/points/records/offers'
import { openApp } from './openApp'

type Phone = Awaited<ReturnType<typeof openApp>>

const open = (route: string) => openApp(route, { member: true })

const offerPage = (id: number) => `/subpackages/credit-shop/pages/credit-shop-details/index?saleRuleId=${id}`

/** The bodies that are posted to a path from now on. */
function watchPosts({ page }: Phone, path: string) {
  const bodies: unknown[] = []
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().includes(path)) bodies.push(request.postDataJSON())
  })
  return bodies
}

const button = ({ page }: Phone, name: string) => page.getByRole('button', { name, exact: true }).last()

/** Faster than any drawing between the two. */
const tapTwice = (phone: Phone, name: string) =>
  button(phone, name).evaluate((element: HTMLElement) => {
    element.click()
    element.click()
  })

/** Turns a wheel to the row that stands so many below its first. */
async function turn({ page }: Phone, name: string, rows: number) {
  const wheel = page.getByRole('slider', { name, exact: true })
  for (let row = 0; row <= rows; row++) {
    await wheel.press(row ? 'ArrowDown' : 'Home')
    await wheel.and(page.locator(`[aria-valuenow="${row}"]`)).waitFor()
  }
}

async function choose(phone: Phone, row: string, wheel: string, rows: number) {
  await phone.tap(row)
  await turn(phone, wheel, rows)
  await phone.tap('确定')
  await phone.page.getByRole('slider').waitFor({ state: 'hidden' })
}

test('the days of the points log are put in order, and asked for from the first page', async () => {
  const phone = await open('/subpackages/my-points/index')
  await phone.tap('积分记录')
  await turn(phone, '年', 0)
  await turn(phone, '月', 5)
  await turn(phone, '日', 0)
  await phone.tap('开始时间')
  await phone.tap('结束时间')
  await turn(phone, '月', 4)
  await turn(phone, '日', 5)
  const asked = phone.page.waitForRequest(/member_account_trans_logs.*start_time/)
  await phone.tap('确定')
  await phone.find('1990.05.06-1990.06.01')
  await phone.find('暂无积分记录')
  expect(Object.fromEntries(new URL((await asked).url()).searchParams)).toMatchObject({
    page: '1',
    start_time: '1990-05-06 00:00:00',
    end_time: '1990-06-01 23:59:59',
  })
})

async function askForFivePoints(phone: Phone) {
  await choose(phone, '选择兑换门店', '选择门店', 1)
  await choose(phone, '选择兑换类型', '选择兑换类型', 1)
  await phone.page.getByRole('textbox').fill('5')
}

test('gold becomes points once, and the balance follows', async () => {
  const phone = await open('/subpackages/my-gold/index')
  const sent = watchPosts(phone, 'exchange_points')
  await phone.find('可用枫叶币')
  const account = phone.page.waitForResponse(/gold_accounts\/mine/)
  await phone.page.getByRole('link', { name: '兑换积分' }).tap()
  const { balance } = await (await account).json()
  await askForFivePoints(phone)
  await phone.find('本次消耗50枫叶币兑换5消费积分')
  await tapTwice(phone, '提交')
  await phone.tap('确定')
  await phone.find('兑换成功～')
  await phone.find(String(balance - 50))
  expect(sent).toEqual([{ exchange_point: 5, point_type: 'POINT', reduce_gold: 50, subsite_id: 1 }])
})

test('without its rate, gold is not exchanged', async () => {
  const phone = await open('/subpackages/my-gold/index')
  const sent = watchPosts(phone, 'exchange_points')
  await phone.page.route('**/gold_exchange_rules*', (route) => route.fulfill({ json: null }))
  await phone.page.getByRole('link', { name: '兑换积分' }).tap()
  await askForFivePoints(phone)
  await phone.page.unroute('**/gold_exchange_rules*')
  await button(phone, '提交').tap()
  await phone.find('暂未获取到兑换规则，请稍后重试')
  await phone.find('兑换5消费积分')
  expect(sent).toEqual([])
})

test('two coupons are ordered once, after a refusal, and their points stand in the log', async () => {
  const phone = await open('/pages/home/index')
  await phone.tap('积分商城')
  await phone.tap('10 元无门槛券')
  await phone.tap('立即兑换')
  await phone.tap('确定')
  await phone.find('共计1件商品')
  await button(phone, '增加').tap()
  await phone.find('共计2件商品')

  const soldOut = { status: 400, json: { code: 1, message: '商品没有了' } }
  await phone.page.route('**/virtual_product_orders*', (route) => route.fulfill(soldOut), { times: 1 })
  await phone.tap('提交订单')
  await phone.find('抱歉，您兑换的商品已被抢光啦，请更换商品吧！')

  const orders = watchPosts(phone, 'virtual_product_orders')
  await tapTwice(phone, '提交订单')
  await phone.page.waitForURL(/pay-result.*status=1/)
  expect(orders).toMatchObject([{ quantity: 2, total_point: 400 }])
  await phone.back()
  await phone.page.waitForURL(/credit-shop-details/)
  await phone.open('/subpackages/my-points/index')
  await phone.find('-400')
})

test('an order whose money is not paid waits in the hub, where it can be cancelled', async () => {
  const phone = await open(offerPage(offerIds.couponWithCash))
  await phone.tap('立即兑换')
  await phone.tap('确定')
  await phone.tap('提交订单')
  await phone.find('微信支付')
  await phone.back()
  await phone.page.waitForURL(/pay-result.*status=2/)
  await phone.open('/subpackages/order-manage/index?tab=CREDIT_ESHOP&type=CREATE')
  await phone.page.getByRole('button', { name: '取消订单' }).first().tap()
  await phone.tap('确定')
  await phone.find('取消订单成功')
})

test('goods go to the mall’s checkout at the offer’s price', async () => {
  const phone = await open(offerPage(offerIds.withCash))
  await phone.tap('立即兑换')
  await phone.tap('确定')
  await phone.page.waitForURL(/my-checkout.*orderType=CREDIT_ESHOP/)
  await phone.find('300积分')
})

test('the chosen gift money is exchanged once, in the chosen mall, and listed', async () => {
  const phone = await open('/pages/member-center/index')
  await phone.tap('兑换礼金')
  const sent = watchPosts(phone, '/exchange_coupon')
  await phone.find('兑换规则')
  await choose(phone, '兑换门店', '兑换门店', 1)
  await phone.find('滨江澜枫天地')
  expect(await phone.page.getByRole('textbox').inputValue()).toBe('600')
  await phone.tap('立即兑换')
  await phone.page.getByRole('radio').nth(1).tap()
  await tapTwice(phone, '确认')
  await phone.find('兑换成功')
  await phone.tap('兑换记录')
  await phone.find('+¥9')
  expect(sent).toMatchObject([{ change_cent: 600, coupon_type: 'DINING', subsite_id: 2, store_code: '8002' }])
})
