import { purchaseOfBox } from '../sample-mall/games/records/blindBoxes'
import { blindBoxIds } from '../sample-mall/games/records/gameIds'
import { memberIds } from '../sample-mall/member/memberIds'
import { paymentReceipts, payReceipt } from '../sample-mall/payment/records/paymentReceipts'
import type { Phone } from '../scripts/phone'
import { button, endCashPayment, keepPaymentsUnheard } from './support/cashierSteps'
import { watchBodies } from './support/listen'
import { openApp } from './support/openApp'
import { tapTwice } from './support/tapTwice'

const UNPAID = /您刚刚选中的还未支付/

/** The closet drops taps for a second after each. */
async function pickBox(phone: Phone) {
  await phone.page.waitForURL('**/blind-box/pages/detail/index*')
  await phone.page.waitForTimeout(1000)
  await phone.tap('选一个盲盒')
}

test('a box is drawn once, waits unpaid, stays a secret until it is paid, and leads back to its closet', async () => {
  const phone = await openApp('/pages/home/index', { member: true })
  const { page } = phone
  const draws = watchBodies(phone, 'POST', '/lotteries')
  for (const way of ['好运游乐场', '惊喜盲盒', '心动好物盲盒', '选一个盲盒']) await phone.tap(way)
  await tapTwice(button(phone, '就选它'))
  await phone.find('提交订单')
  const drawn = purchaseOfBox(memberIds.linXia, blindBoxIds.running).goods.product.name
  expect(await page.getByText(drawn).filter({ visible: true }).count()).toBe(0)

  await phone.back()
  await pickBox(phone)
  await page.getByText(UNPAID).waitFor()
  await phone.tap('去支付')
  await phone.tap('提交订单')
  await page.waitForURL('**/cashier/index*')
  await phone.tap('微信支付')
  await phone.tap('确认支付')
  await endCashPayment(phone, '支付成功')
  // Only its background is missing then.
  await page.route('**/blind_box_activities/*', (route) => route.abort(), { times: 1 })
  await phone.tap('打开盲盒')
  await phone.find('恭喜！抽到一个盲盒')
  await phone.find(drawn)
  expect(draws).toHaveLength(1)

  await phone.tap('继续抽盲盒')
  await pickBox(phone)
  await phone.find('就选它')
  expect(await page.getByText(UNPAID).count()).toBe(0)
})

describe('a paid box of which the mall has not heard', () => {
  async function payUnheard() {
    const closet = `/subpackages/blind-box/pages/detail/index?id=${blindBoxIds.running}`
    const phone = await openApp(closet, { member: true })
    await keepPaymentsUnheard(phone)
    for (const step of ['选一个盲盒', '就选它', '提交订单', '微信支付', '确认支付']) await phone.tap(step)
    const drawn = purchaseOfBox(memberIds.linXia, blindBoxIds.running).goods.product.name
    await endCashPayment(phone, '支付成功')
    await phone.tap('打开盲盒')
    return { phone, drawn }
  }

  test('shows what it holds as soon as it has', async () => {
    const { phone, drawn } = await payUnheard()
    await phone.find('支付后揭晓')
    payReceipt(paymentReceipts.at(-1)!, 'CHINA_UMS_WECHAT_APP_PAY')
    await phone.find(drawn)
  })

  test('is not paid again in its closet', async () => {
    const { phone } = await payUnheard()
    await phone.tap('继续抽盲盒')
    await pickBox(phone)
    await phone.find('支付结果确认中')
    expect(await phone.page.getByText(UNPAID).count()).toBe(0)
  })
})
