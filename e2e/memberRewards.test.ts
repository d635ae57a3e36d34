import { leaveAppUntil } from './support/leaveAppUntil'
import { openApp } from './support/openApp'
import { refuseOnce } from './support/refuse'

const pointsOf = (label: string | null) => Number(label?.match(/\d+/)?.[0])

test('a member checks in once a day, and sees what it earned', async () => {
  const phone = await openApp('/subpackages/check-in/index', { member: true })
  const points = phone.page.getByRole('button', { name: '我的积分' })
  const before = pointsOf(await points.getAttribute('aria-label'))
  await phone.tap('立即签到')
  await phone.find('停车两小时')
  await phone.tap('关闭')
  await phone.find('明日再来')
  expect(pointsOf(await points.getAttribute('aria-label'))).toBeGreaterThan(before)
  await phone.tap('今日已签')
  await phone.find('今日已签到')

  const tomorrow = Date.now() + 86_400_000
  const clock = jest.spyOn(Date, 'now').mockReturnValue(tomorrow)
  await leaveAppUntil(phone, tomorrow)
  await phone.page.getByText('立即签到').waitFor()
  clock.mockRestore()
})

test('a member claims a gift of the own level and looks at the rights of the next one', async () => {
  const phone = await openApp('/subpackages/member-card-level-rights/index', { member: true })
  await phone.tap('立即领取 200积分')
  await phone.find('领取成功')
  await phone.find('已领取 200积分')
  // The other cards come a moment after the first.
  const next = phone.page.getByRole('img', { name: '第 3 级会员卡', includeHidden: true })
  await next.waitFor({ state: 'attached' })
  const { mouse } = phone.page
  await mouse.move(350, 170)
  await mouse.down()
  await mouse.move(40, 170, { steps: 10 })
  await mouse.up()
  await phone.tap('贵宾休息室')
  await phone.find('每次可带一位同伴')
  await phone.tap('关闭')
  await refuseOnce(phone, '**/reward/receive', '暂时不能领取')
  const isReadAgain = phone.page.waitForResponse(/card_levels\/rights/)
  await phone.tap('立即领取')
  await phone.find('暂时不能领取')
  await isReadAgain
  await phone.settle()
  await phone.find('贵宾休息室')
})

test('a visitor who does not log in leaves a page that is for members', async () => {
  const phone = await openApp('/subpackages/birthday-gift/index')
  await phone.page.waitForURL('**/login-choice/index')
  await phone.tap('返回')
  await phone.page.waitForURL('**/pages/home/index')
})

test('the birthday gift is claimed once, and ends in the member centre', async () => {
  const phone = await openApp('/subpackages/birthday-gift/index', { member: true })
  await phone.tap('领取')
  await phone.find('领取成功')
  await phone.tap('确认')
  await phone.settle()
  expect(new URL(phone.page.url()).pathname).toBe('/pages/member-center/index')
  await phone.open('/subpackages/birthday-gift/index')
  expect(await (await phone.find('已领取')).isDisabled()).toBe(true)
})
