import type { Phone } from '../scripts/phone'
import { endSession } from './support/endSession'
import { watchBodies } from './support/listen'
import { logIn } from './support/logIn'
import { notify } from './support/notify'
import { openApp } from './support/openApp'

const submit = (phone: Phone) => phone.tap('提交订单')

/** Sends what has been filled in, in a session that the mall has ended meanwhile. */
async function sendTooLate(phone: Phone, send: (phone: Phone) => Promise<void>) {
  await endSession(phone)
  await send(phone)
  await phone.tap('我知道了')
  await phone.page.waitForURL('**/login-choice/index*')
  await phone.settle()
  expect(await phone.page.getByText('登录已过期').count()).toBe(0)
}

async function register() {
  const phone = await openApp('/subpackages/mall-activity/pages/ticket-choice/index?id=807', { member: true })
  await phone.tap('确定')
  await phone.find('0元')
  await phone.tap('下一步')
  await phone.type('紧急联系人', '周宁')
  await phone.type('跑步经历', '两次半马')
  for (const [row, choice] of [
    ['跑步距离', '5 公里'],
    ['需要的补给', '能量胶'],
  ] as const) {
    await phone.tap(row)
    const sheet = phone.page.getByRole('dialog')
    await sheet.getByText(choice, { exact: true }).tap()
    await sheet.getByRole('button', { name: '确认' }).tap()
    await sheet.waitFor({ state: 'hidden' })
  }
  await sendTooLate(phone, submit)
  return phone
}

test('a form waits for its member below the login, and is sent from there', async () => {
  const phone = await register()
  await logIn(phone)
  await phone.find('5 公里')
  await submit(phone)
  await phone.page.waitForURL(/pay-result.*status=1/)
})

test('a checkout keeps its remark, and becomes an order after the login', async () => {
  const phone = await openApp('/subpackages/my-carts-in-sub/index', { member: true })
  await phone.page.getByRole('checkbox').nth(1).tap()
  await phone.settle()
  await phone.tap('结算')
  await phone.tap('建议备注前先与商家沟通确认')
  await phone.type('备注内容', '请写一张贺卡')
  await phone.tap('完成')
  await phone.page.getByRole('dialog').waitFor({ state: 'detached' })
  await sendTooLate(phone, submit)
  await logIn(phone)
  await phone.find('请写一张贺卡')
  await submit(phone)
  await phone.page.waitForURL('**/cashier/index*')
})

test('who comes back from the login as a visitor finds nothing of the member', async () => {
  const phone = await openApp('/subpackages/product-detail/index?productId=1571&goodsId=1571101', {
    member: true,
  })
  await phone.tap('立即抢购')
  await phone.find('共计1件商品')
  await sendTooLate(phone, () => phone.tap('立即支付'))
  await phone.back()
  await phone.find('没有待结算的商品')
})

test.each([
  ['is followed after the login', '13800000001', '/subpackages/my-points/index'],
  ['is not followed for another member', '13800000002', '/pages/home/index'],
])(
  'a notification that is opened while the app says that the session has ended %s',
  async (_, mobile, page) => {
    const phone = await openApp('/', { member: true })
    await endSession(phone)
    await phone.open('/')
    await phone.find('我知道了')
    await notify(phone, 'service.myPoint', {})
    for (const text of ['中奖', '我知道了']) await phone.tap(text)
    await logIn(phone, mobile)
    await phone.page.waitForURL((url) => !url.pathname.includes('/login/'))
    await phone.settle()
    expect(new URL(phone.page.url()).pathname).toBe(page)
  },
)

test('another member does not get the form', async () => {
  const phone = await register()
  await logIn(phone, '13800000002')
  await phone.page.waitForURL('**/pages/home/index')
})

test("a friend's card is offered again after the login", async () => {
  const phone = await openApp('/subpackages/topic/index?id=285', { member: true })
  await phone.tap('送你卡片')
  await phone.find('开心收下')
  await sendTooLate(phone, () => phone.tap('开心收下'))
  await logIn(phone)
  await phone.tap('开心收下')
  await phone.find('拼图，已集齐4/4')
})

test("a coupon's code makes room for the login, and shows after it", async () => {
  const phone = await openApp('/subpackages/coupons-center/index', { member: true })
  await phone.find('贵宾下午茶')
  await sendTooLate(phone, () => phone.tap('去使用 贵宾下午茶'))
  await logIn(phone)
  await phone.find('1/8')
})

test('a typed waybill stays, and is sent after the login', async () => {
  const phone = await openApp('/subpackages/after-sale/pages/detail/index?afterSaleId=6402', { member: true })
  await phone.tap('快递公司：请选择')
  await phone.tap('飞燕快运')
  await phone.type('运单号码', 'FY123456')
  await sendTooLate(phone, () => phone.tap('提交'))
  await logIn(phone)
  await phone.find('快递公司：飞燕快运')
  await phone.tap('提交')
  await phone.find('复制')
  await phone.find('FY123456')
})

test('an invoice stays filled in, and is asked for after the login', async () => {
  const phone = await openApp(
    '/subpackages/invoice/pages/invoice-apply/index?type=Apply&orderId=5001&configType=GOODS',
    { member: true },
  )
  await phone.type('抬头名称', '周宁')
  await sendTooLate(phone, () => phone.tap('确定'))
  await logIn(phone)
  const sent = watchBodies(phone, 'POST', '/invoices/orders')
  await phone.tap('确定')
  await phone.find('申请开票成功')
  expect(sent).toMatchObject([{ buyer: { name: '周宁' } }])
})
