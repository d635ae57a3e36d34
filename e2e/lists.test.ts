import { activityIds } from '../sample-mall/activities/records/activities'
import { awaitPayment, seedTicketOrder } from '../sample-mall/activities/records/ticketOrders'
import { memberIds } from '../sample-mall/member/memberIds'
import { nextOrderId } from '../sample-mall/orders/records/order'
import type { Phone } from '../scripts/phone'
import { openApp } from './support/openApp'

const lists = '/subpackages/kit/lists/index'

test.each<[string, (phone: Phone) => Promise<unknown>]>([
  ['the finger', (phone) => phone.swipe('up')],
  ['the wheel', (phone) => phone.scroll(900)],
  ['the End key', (phone) => phone.page.keyboard.press('End')],
])('a list of three pages loads each page once with %s', async (_, moveOn) => {
  // The rows are those of a mall, and the start of the app chooses it.
  const phone = await openApp('/subpackages/kit/index')
  await phone.tap('列表与图片')
  await phone.tap('分页列表')
  const { page } = phone
  await page.getByText('查看更多').waitFor()
  while (!(await page.getByText('没有更多').isVisible())) {
    await moveOn(phone)
    // The list asks for more once the wheel or the key has come to rest.
    await page.waitForTimeout(300)
  }
  await moveOn(phone)
  await phone.settle()
  expect(await page.getByText('已请求的页').innerText()).toBe('已请求的页：1、2、3')
})

test('a list that is pulled down loads anew: with the finger, the mouse and the wheel', async () => {
  const phone = await openApp('/subpackages/kit/index')
  await phone.tap('列表与图片')
  await phone.tap('分页列表')
  const { page } = phone
  const isAsked = (pages: string) => page.getByText(`已请求的页：${pages}`, { exact: true }).waitFor()
  await isAsked('1')
  await phone.settle()

  await phone.swipe('down')
  await isAsked('1、1')
  await phone.settle()
  await page.mouse.move(195, 400)
  await page.mouse.down()
  await page.mouse.move(195, 650, { steps: 10 })
  await page.mouse.up()
  await isAsked('1、1、1')
  await phone.settle()
  await phone.scroll(-300)
  await isAsked('1、1、1、1')
})

test('a carousel follows the finger and the mouse to its last page, and a drag is no tap', async () => {
  const phone = await openApp(lists)
  const { page } = phone
  const goods = (name: string) => page.getByRole('button', { name })
  // Its other pages come a moment after the first.
  await page.getByRole('button', { name: '绒毛小熊', includeHidden: true }).waitFor({ state: 'attached' })
  await phone.swipe('left', '冷萃咖啡')
  await goods('头戴耳机').waitFor()

  const { x, y } = (await goods('头戴耳机').boundingBox())!
  await page.mouse.move(x + 100, y + 20)
  await page.mouse.down()
  await page.mouse.move(x - 100, y + 20, { steps: 10 })
  await page.mouse.up()
  await goods('绒毛小熊').waitFor()
  await phone.swipe('left', '绒毛小熊')
  expect(await page.getByText('已选').count()).toBe(0)
  await goods('绒毛小熊').tap()
  await phone.find('已选绒毛小熊')
})

test('bars scroll with the page, stay at its top one below the other, can be used there, and go back', async () => {
  const phone = await openApp(`${lists}?show=sticky`)
  const bar = (name: string) => phone.page.getByRole('tab', { name })
  const top = async (name: string) => (await bar(name).boundingBox())!.y
  await bar('销量').waitFor()
  const place = await top('销量')
  await phone.scroll(100)
  await phone.settle()
  await phone.swipe('down', '餐饮')
  await phone.settle()
  expect(await top('销量')).toBe(place)

  await phone.scroll(1000)
  await phone.settle()
  expect(await top('销量')).toBeLessThan(place - 300)
  expect(await top('销量')).toBeGreaterThan(await top('餐饮'))

  await bar('销量').tap()
  await phone.page.getByRole('tab', { name: '销量', selected: true }).waitFor()

  await bar('餐饮').hover()
  await phone.page.mouse.wheel(0, -1000)
  await phone.settle()
  expect(await top('销量')).toBe(place)
})

test('a list whose second page fails once asks for it again, and ends', async () => {
  const phone = await openApp(`${lists}?show=shaky`)
  const { page } = phone
  await page.getByText('查看更多').waitFor()
  await phone.scroll(900)
  await page.getByText('网络异常').waitFor()
  while (!(await page.getByText('没有更多').isVisible())) {
    await phone.swipe('up')
    await page.waitForTimeout(300)
  }
})

test('on a slow line, a cancelled order says so five pages down its list, and nobody has to wait for that', async () => {
  const seed = (quantity: number, place: number) =>
    seedTicketOrder(memberIds.linXia, nextOrderId(), activityIds.flowers, Date.now() - place, { quantity })
  Array.from({ length: 41 }, (_, place) => seed(1, place))
  for (const quantity of [8, 9]) awaitPayment(seed(quantity, 60_000))
  const phone = await openApp('/subpackages/mall-activity/pages/my-order/index', { member: true })
  const { page } = phone
  const order = (quantity: number) => page.getByRole('link').filter({ hasText: `x${quantity}` })
  // Rows that have scrolled past are no longer drawn.
  while (!(await order(8).isVisible())) {
    await phone.scroll(800)
    await page.waitForTimeout(300)
  }
  await phone.settle()
  await page.route('**/front/**', async (call) => {
    await page.waitForTimeout(1000)
    await call.fallback()
  })
  async function cancel(quantity: number) {
    await order(quantity).getByText('取消支付').tap()
    const cancelled = page.waitForResponse(/\/cancel$/)
    await phone.tap('确定')
    await cancelled
  }

  await cancel(8)
  await order(8).getByText('已取消').waitFor({ timeout: 5000 })
  await cancel(9)
  await phone.back()
  await page.waitForURL('**/pages/home/index', { timeout: 2000 })
})
