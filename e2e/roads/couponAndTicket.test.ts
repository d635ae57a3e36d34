import { QRCodeReader } from '@zxing/library'
import type { Locator } from 'playwright-core'

import type { Phone } from '../../scripts/phone'
import { takeTroubles } from '../support/openApp'
import { scan } from '../support/scan'
import { firstStart, ROAD_TIME } from './firstStart'
import { arriveAsMember, walk } from './ways'

const digitsOf = async (text: Locator) => /\d{6,}/.exec((await text.textContent()) ?? '')![0]
const scanIn = (area: Locator) => scan(area.getByRole('img', { name: '二维码' }), new QRCodeReader())

async function countCoupons(phone: Phone) {
  await walk(phone, '我的')
  const label = await phone.page.getByRole('link', { name: /^优惠券 [1-9]/ }).getAttribute('aria-label')
  return Number(label!.split(' ')[1])
}

/** Gives the order's number, and ends in the list of its kind. */
async function pay(phone: Phone, amount: string) {
  for (const text of ['微信支付', '确定', '支付成功']) await phone.tap(text)
  await phone.find('订单支付成功')
  await phone.find(amount)
  const number = await digitsOf(phone.page.getByText(/^\d{16}$/).filter({ visible: true }))
  await phone.tap('查看订单')
  return number
}

test(
  'a member buys a coupon and a ticket, shows both codes, and finds both in the order hub',
  async () => {
    const phone = await firstStart()
    const { page } = phone
    const tab = (name: string) => page.getByRole('tab', { name })
    const firstRow = (text: string) => page.getByRole('link').filter({ hasText: text }).first()
    await arriveAsMember(phone)
    const couponsBefore = await countCoupons(phone)

    await walk(phone, '首页', '超值卡券', '休闲玩乐', '影城通兑券', '立即抢购', '立即支付')
    const couponOrder = await pay(phone, '¥35')
    await firstRow(couponOrder).getByText('影城通兑券').tap()
    await page.getByRole('button', { name: '去使用' }).tap()
    const popup = page.getByRole('dialog', { name: '券码' })
    const couponNumber = await digitsOf(popup.getByText('券号：'))
    await phone.settle()
    expect(await scanIn(popup)).toContain(couponNumber)
    await phone.tap('关闭券码')
    await popup.waitFor({ state: 'detached' })

    await walk(phone, '首页', '屋顶音乐会', '立即购买', '确定')
    // Today's round may be over by now.
    await page.getByRole('radiogroup', { name: '日期' }).getByRole('radio').nth(2).tap()
    await phone.settle()
    await phone.tap('双人票')
    await phone.find('168元')
    for (const text of ['下一步', '提交订单']) await phone.tap(text)
    const ticketOrder = await pay(phone, '¥168')
    await firstRow('168元').getByRole('button', { name: '签到' }).tap()
    await phone.find('券码信息（1张可用）')
    await phone.settle()
    expect(await scanIn(page.locator('#root'))).toContain(ticketOrder)

    expect(await countCoupons(phone)).toBe(couponsBefore + 1)
    await phone.tap('查看全部订单')
    await tab('卡券订单').tap()
    await firstRow(couponOrder).getByText('待使用').tap()
    await phone.find(couponNumber)
    await phone.tap('返回')
    await tab('活动订单').tap()
    await firstRow('168元').getByText('待参与').tap()
    await phone.find(ticketOrder)
    await phone.find('双人票')
    expect(takeTroubles()).toEqual([])
  },
  ROAD_TIME,
)
