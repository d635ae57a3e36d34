/*
 * Follows benefits from where they are earned to where they are spent: a check-in gives points and
 * perhaps coupons, the wheel gives a parking coupon, and a parking fee uses that kind of coupon
 * together with parking points. The fee is then invoiced, and the counts and logs of the member
 * centre have to agree with it all. What the check-in promised is carried through the test as the
 * expected state. The prize itself is also looked up in the mall's records, which can be read here
 * directly.
 */
import { dayText } from '../../sample-mall/clock'
import { couponsOf, couponStatusOf } from '../../sample-mall/coupons/records/coupons'
import { memberIds } from '../../sample-mall/member/memberIds'
import type { Phone } from '../../scripts/phone'
import { button, endCashPayment } from '../support/cashierSteps'
import { takeTroubles } from '../support/openApp'
import { firstStart, ROAD_TIME } from './firstStart'
import { countedEntry, expectCounts, readCounts } from './memberCounts'
import { closePopup, expectToRead } from './pageSteps'
import { arriveAsMember, goBackTo, openTab } from './ways'

const link = ({ page }: Phone, name: string) => page.getByRole('link', { name, exact: true })

/** What a check-in earns depends on the day: this tells what its popup has promised. */
async function checkIn(phone: Phone) {
  await link(phone, '每日签到').tap()
  await button(phone, '立即签到').tap()
  // Read before the popup is closed, since the promise is taken from its text.
  const promised = await phone.page.getByRole('dialog', { name: '签到成功' }).innerText()
  await closePopup(phone, '签到成功')
  await goBackTo(phone, 'member-center')
  // The first number before 积分 is the points, and each 1张 counts as one coupon. A popup without
  // points gives NaN, and the counts expected from it would not match.
  return { points: Number(/(\d+)\s*积分/.exec(promised)?.[1]), coupons: promised.match(/1张/g)?.length ?? 0 }
}

async function winCoupon(phone: Phone) {
  await openTab(phone, '首页')
  await link(phone, '好运游乐场').tap()
  await link(phone, '幸运大转盘').tap()
  await phone.find('今日剩余抽奖次数：3')
  await button(phone, '抽奖').tap()
  await phone.page.getByText('恭喜获得停车两小时').waitFor()
  await closePopup(phone, '抽奖结果')
  // The draw has used one of the three chances.
  await phone.find('今日剩余抽奖次数：2')
  // The wheel was opened from a topic page, so two steps lead home.
  await goBackTo(phone, 'topic', 'home')
}

async function payForParking(phone: Phone) {
  await link(phone, '停车缴费').tap()
  await expectToRead(phone, /停车积分 300/)
  await phone.tap('浙A12345')
  // Until the coupon is counted in, the amount due below would still be a higher one.
  await button(phone, '停车券 -2小时').waitFor()
  await phone.settle()
  // The fee of 36.00 loses 6.00 by membership and 12.00 by the coupon, which leaves 18.00; the 300
  // points are worth 6.00 more, so 12.00 remains.
  await phone.page.getByRole('checkbox', { name: '使用积分' }).tap()
  await expectToRead(phone, /应付 ?￥12\.00/)
  await phone.tap('立即支付')
  await phone.tap('微信支付')
  await button(phone, '确定').tap()
  await endCashPayment(phone, '支付成功')
  await phone.tap('查看全部信息')
  await expectToRead(
    phone,
    /¥36\.00 会员权益抵扣 -¥6\.00.*停车券抵扣 -¥12\.00.*积分抵扣 -¥6\.00.*实付金额 ￥12\.00/,
  )
  await goBackTo(phone, 'parking-fee-checkout', 'parking-fee')
  await expectToRead(phone, /停车积分 0/)
}

async function invoiceParking(phone: Phone) {
  await phone.tap('停车发票')
  await phone.page.getByRole('checkbox', { name: '浙A12345 ￥12.00' }).first().tap()
  await expectToRead(phone, /共计 ¥12\.00 共选择1个订单/)
  await button(phone, '开票').tap()
  await phone.find('抬头名称')
  await button(phone, '确定').tap()
  await phone.page.waitForURL('**/parking-invoice/index*')
  await phone.tap('已开票据')
  await phone.page.getByRole('link', { name: /发票抬头 林夏 开票金额 ￥12\.00/ }).waitFor()
  await goBackTo(phone, 'parking-fee', 'home')
}

/**
 * The entry must follow directly on the heading 积分记录 全部, which makes it the latest. A gain may be
 * written with a plus, while a loss brings its minus in `change`.
 */
async function expectLatestEntry(phone: Phone, balance: number, reason: string, change: number) {
  await expectToRead(
    phone,
    new RegExp(`可用积分 ${balance} .*积分记录 全部 ${reason} \\S+ \\S+ \\+?${change} `),
  )
  await goBackTo(phone, 'member-center')
}

test(
  'a coupon won at the wheel and points pay for parking, which is invoiced; logs and counts agree',
  async () => {
    const phone = await firstStart()
    await arriveAsMember(phone)
    const before = await readCounts(phone)

    const earned = await checkIn(phone)
    const points = before.points + earned.points
    const checkedIn = { ...before, points, coupons: before.coupons + earned.coupons }
    await expectCounts(phone, checkedIn)

    await winCoupon(phone)
    // Taken right after the draw, the first record being held to be the new one. The object is
    // kept, so its status can be asked for once the fee is paid.
    const [prize] = couponsOf(memberIds.linXia)
    await openTab(phone, '我的')
    await expectCounts(phone, { ...checkedIn, coupons: checkedIn.coupons + 1 })

    await openTab(phone, '首页')
    await payForParking(phone)
    await invoiceParking(phone)

    await openTab(phone, '我的')
    // The coupon won has been spent, which cancels the 1 added above. The member's points are
    // untouched, because parking points are a separate balance that went from 300 to 0.
    await expectCounts(phone, checkedIn)
    await countedEntry(phone, '全部积分').tap()
    await expectLatestEntry(phone, points, '每日签到', earned.points)
    await link(phone, '停车积分').tap()
    await expectLatestEntry(phone, 0, '停车抵扣', -300)

    await countedEntry(phone, '优惠券').tap()
    await phone.tap('历史优惠券')
    // The page writes days with dots where dayText has hyphens, and shows the day of receipt as
    // the start of the coupon's validity.
    const receivedOn = dayText(prize!.receivedAt).replaceAll('-', '.')
    await phone.page
      .getByRole('link', { name: '停车两小时' })
      .filter({ hasText: `${receivedOn}～` })
      .getByText('已使用')
      .waitFor()
    // She holds others of its kind, which no page tells apart from it.
    expect(couponStatusOf(prize!)).toBe('USED')
    expect(takeTroubles()).toEqual([])
  },
  ROAD_TIME,
)
