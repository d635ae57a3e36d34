/*
 * One order is taken through its whole later life on a single phone: a parcel is followed, the
 * goods are received and reviewed, an invoice is issued, and one line is returned and refunded.
 * The steps share the order page, to which most of them return, so their order matters. Where a
 * merchant has to act, the clock is moved on instead of waiting. The counts read at the start are
 * the base for those expected at the end.
 */
import { minutes } from '../../sample-mall/clock'
import type { Phone } from '../../scripts/phone'
import { button } from '../support/cashierSteps'
import { takeTroubles } from '../support/openApp'
import { firstStart, ROAD_TIME } from './firstStart'
import { countedEntry, expectCounts, readCounts } from './memberCounts'
import { expectToRead } from './pageSteps'
import { arriveAsMember, goBackTo } from './ways'

/**
 * Kept before the first shift, and put back afterwards so that nothing later in this process runs
 * ahead of time. The `void` keeps the hook from returning the function it assigns.
 */
const realNow = Date.now
afterAll(() => void (Date.now = realNow))

/** The mall runs in this process, and its merchants act by this clock. */
function letMerchantAct() {
  // Each call wraps the clock it finds, so the shifts add up: after the three calls of this test
  // it runs six minutes ahead.
  const now = Date.now
  Date.now = () => now() + minutes(2)
}

/**
 * A locator is looked up afresh at each use, so this serves whichever list the phone shows at the
 * time.
 */
const firstCard = ({ page }: Phone) => page.getByRole('article').first()

async function followParcel(phone: Phone) {
  await countedEntry(phone, '待收货').tap()
  await phone.page.getByRole('link', { name: '智利车厘子' }).tap()
  await expectToRead(phone, /实付款： ?¥232\.00/)
  await phone.tap('已拆分成3个包裹')
  await phone.tap('包裹2')
  await expectToRead(phone, /派送中 .*LF\d+53011 .*正在为您派送/)
  await goBackTo(phone, 'order-detail')
}

async function confirmAndReview(phone: Phone) {
  const { page } = phone
  await button(phone, '确认收货').tap()
  await button(phone, '确定').tap()
  await phone.find('恭喜获得232积分')
  await button(phone, '立即评价').tap()
  await page.getByRole('form', { name: '智利车厘子' }).getByLabel('评论内容').fill('个大又甜')
  await phone.settle()
  await button(phone, '提交').tap()
  await page.waitForURL('**/my-orders/index*')
  // The trade result is not on the way back: it would ask for the review again.
  await goBackTo(phone, 'order-detail')
  await page.getByRole('heading', { name: '已签收' }).waitFor()
}

async function askForInvoice(phone: Phone) {
  await button(phone, '申请发票').tap()
  await phone.find('抬头名称')
  await button(phone, '确定').tap()
  await phone.page.waitForURL('**/order-detail/index*')
  await phone.find('电子（商品明细-林夏）')
  // The clock moves after the request is made; moved before, the jump would not count as time
  // passed since then.
  letMerchantAct()
  await button(phone, '查看发票').tap()
  await expectToRead(phone, /已开发票金额：￥232\.00 .*发票抬头 林夏/)
  await goBackTo(phone, 'order-detail')
}

/**
 * Works on a row that is still unset, as its label must end in 请选择. The sheet is found by its role
 * alone, so it has to be gone before another one opens.
 */
async function choose(phone: Phone, row: string, choice: string) {
  await phone.tap(`${row}：请选择`)
  const sheet = phone.page.getByRole('dialog')
  await sheet.getByText(choice).tap()
  await sheet.getByRole('button', { name: '提交' }).tap()
  await sheet.waitFor({ state: 'detached' })
}

async function returnCroissants(phone: Phone) {
  const { page } = phone
  await button(phone, '申请售后').tap()
  // Counted from zero, this is the third line of the order; the next page proves that it is the
  // croissants.
  await firstCard(phone).getByRole('button', { name: '申请售后' }).nth(2).tap()
  await phone.tap('退货退款')
  // They cost 32 of the goods' 252 yuan, and bear that share of the coupon of 20.
  await expectToRead(phone, /黄油可颂 .*申请金额 ￥32\.00 .*本次退款 ¥29\.46/)
  await choose(phone, '申请原因', '质量问题')
  await choose(phone, '商品返还方式', '快递寄回')
  await button(phone, '提交').tap()
  await page.getByRole('tab', { name: '处理中', selected: true }).waitFor()
  await firstCard(phone).getByText('黄油可颂').waitFor()

  letMerchantAct()
  await firstCard(phone).getByRole('link').tap()
  await phone.type('请填写运单号码', 'BL20260001')
  await phone.tap('快递公司：请选择')
  await phone.tap('白鹭速递')
  await phone.find('快递公司：白鹭速递')
  await button(phone, '提交').tap()
  await page.getByText('BL20260001').waitFor()
}

async function seeRefund(phone: Phone) {
  letMerchantAct()
  await goBackTo(phone, 'after-sale/pages/orders')
  await phone.tap('申请记录')
  await firstCard(phone).filter({ hasText: '黄油可颂' }).getByRole('link', { name: '已完成' }).tap()
  // The coupon's share is 20 × 32 / 252 = 2.54, which leaves 32.00 - 2.54 = 29.46 to be paid back
  // in money.
  await expectToRead(phone, /退款成功 .*原支付方式返还） ¥29\.46 优惠券 ¥2\.54/)
}

test(
  'a parcel is followed, received, reviewed and invoiced; one line goes back, and its money comes',
  async () => {
    const phone = await firstStart()
    await arriveAsMember(phone)
    const before = await readCounts(phone)

    await followParcel(phone)
    await confirmAndReview(phone)
    await askForInvoice(phone)
    await returnCroissants(phone)
    await seeRefund(phone)

    // One tap on the arrow per name: the record, the list of returns, the order, the list of
    // orders and the member centre lie on top of one another.
    await goBackTo(phone, 'after-sale/pages/orders', 'order-detail', 'order-manage', 'member-center')
    // The 232.00 paid earned 232 points, and the 29.46 paid back takes 29 of them away. The other
    // counts are expected as before, save one order less to receive.
    const points = before.points + 232 - 29
    await expectCounts(phone, { ...before, points, toReceive: before.toReceive - 1 })
    await countedEntry(phone, '全部积分').tap()
    await expectToRead(
      phone,
      new RegExp(`可用积分 ${points} .*退货扣回 \\S+ \\S+ -29 购物得积分 \\S+ \\S+ \\+232`),
    )
    expect(takeTroubles()).toEqual([])
  },
  ROAD_TIME,
)
