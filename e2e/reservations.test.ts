import { fromNow, onDay } from '../sample-mall/clock'
import { memberIds } from '../sample-mall/member/memberIds'
import { giftRuleById, giftRuleIds, reservedGiftsOf } from '../sample-mall/reservations/records/gifts'
import { keepRental, rentalsOf } from '../sample-mall/reservations/records/rentals'
import { serviceById, serviceIds } from '../sample-mall/reservations/records/services'
import { openApp } from './openApp'

type Phone = Awaited<ReturnType<typeof openApp>>

const open = (address: string) => openApp(`/subpackages/${address}`, { member: true })
const rentals = () => rentalsOf(memberIds.linXia)
const button = ({ page }: Phone, name: string) => page.getByRole('button', { name, exact: true })
const cardOf = ({ page }: Phone, hasText: string) => page.getByRole('listitem').filter({ hasText })
const findTab = ({ page }: Phone, name: string) => page.getByRole('tab', { name, selected: true }).waitFor()

async function confirmSheet({ page }: Phone, name: string, choice = '确认') {
  const sheet = page.getByRole('dialog', { name })
  await sheet.getByRole('button', { name: choice, exact: true }).tap()
  await sheet.waitFor({ state: 'hidden' })
}

async function fillIn(phone: Phone) {
  await phone.tap('选择日期')
  await confirmSheet(phone, '选择日期')
  await phone.tap('同意租赁协议')
}

test('a free service is booked once, shown as a code, and cancelled', async () => {
  const phone = await openApp('/pages/member-center/index', { member: true })
  await phone.tap('服务预约')
  await phone.tap('爱心雨伞')
  await phone.tap('L1 总服务台')
  await phone.page.getByRole('radio', { name: 'L4 亲子服务站' }).tap()
  await confirmSheet(phone, '选择租借地点')
  await fillIn(phone)
  const before = rentals().length
  await button(phone, '预约').dblclick()
  await phone.find('预约成功,请到L4 亲子服务站领取')
  await findTab(phone, '已预约')
  expect(rentals()).toHaveLength(before + 1)

  const card = cardOf(phone, rentals()[0]!.number)
  await card.getByText('二维码').tap()
  await phone.find('店员扫码核销')
  await phone.page.goBack()
  await card.getByText('取消预约').tap()
  await phone.tap('确定')
  await card.waitFor({ state: 'hidden' })
  expect(rentals()[0]!.status).toBe('CANCEL')

  await phone.page.goBack()
  await phone.page.getByRole('button', { name: '预约', exact: true, disabled: false }).waitFor()
})

test('a refusal keeps the form; an abandoned deposit waits, counts down, and is paid from the list', async () => {
  const phone = await open(`reserve-service/pages/detail/index?id=${serviceIds.deposit}`)
  await phone.find('￥100.00')
  await fillIn(phone)
  await phone.type('手机号码', '139******01')
  await button(phone, '预约').tap()
  await phone.find('手机号码格式不正确')
  await phone.type('手机号码', '13900000001')
  await button(phone, '预约').tap()
  await confirmSheet(phone, '选择支付方式', '取消')
  await findTab(phone, '待支付')

  const card = cardOf(phone, rentals()[0]!.number)
  await card.getByText(/00:14:\d\d/).waitFor()
  await card.getByText('立即支付').tap()
  await phone.tap('微信支付')
  await phone.tap('确定')
  await phone.tap('支付成功')
  await card.waitFor({ state: 'hidden' })
  expect(rentals()[0]!.status).toBe('PAYMENT')
})

test('an unpaid reservation leaves the hub when its time is up', async () => {
  const phone = await open('order-manage/index')
  await phone.tap('服务预约')
  await findTab(phone, '已预约')
  const service = serviceById(serviceIds.deposit)
  const wanted = {
    id: Date.now(),
    memberId: memberIds.linXia,
    subsiteId: 1,
    service,
    place: service.places[0]!,
    day: onDay(1),
  }
  const card = cardOf(phone, keepRental(wanted, Date.now(), fromNow(5000)).number)
  await phone.page.getByRole('tab', { name: '待付款' }).tap()
  await card.waitFor()
  await card.waitFor({ state: 'hidden' })
  await phone.page.getByRole('tab', { name: '已取消' }).tap()
  await card.waitFor()
})

test('a service that has ended says so and leaves', async () => {
  const phone = await open(`reserve-service/pages/detail/index?id=${serviceIds.ended}`)
  await phone.find('本周逛什么')
})

test('two gifts are reserved, cannot be reserved again, and one is cancelled', async () => {
  const phone = await open('market/reserve-gift/pages/list/index')
  const { page } = phone
  const rule = cardOf(phone, '会员日到店礼')
  await rule.getByText('立即预约').tap()
  for (const name of ['枫叶帆布袋', '郁金香花束']) {
    const gift = page.getByRole('group', { name })
    await gift.getByRole('checkbox').tap()
    await gift.getByText('预约时间', { exact: true }).tap()
    await confirmSheet(phone, '选择日期')
    expect(await button(phone, '完成').isDisabled()).toBe(true)
    await gift.getByText('预约时间段').tap()
    await confirmSheet(phone, '选择时间段', '14:00-17:00')
  }
  await button(phone, '完成').tap()
  await phone.find('预约成功')
  await rule.getByText('查看预约').tap()
  await page.getByRole('dialog').getByText('已预约').nth(1).waitFor()
  expect(await button(phone, '完成').isDisabled()).toBe(true)

  await page.goBack()
  await page.getByRole('tab', { name: '已预约' }).tap()
  const bag = cardOf(phone, '枫叶帆布袋')
  await bag.getByText('取消预约').tap()
  await button(phone, '确定').tap()
  await bag.waitFor({ state: 'hidden' })
  await cardOf(phone, '郁金香花束').waitFor()
  expect(reservedGiftsOf(memberIds.linXia, giftRuleById(giftRuleIds.memberDay))).toHaveLength(1)
})
