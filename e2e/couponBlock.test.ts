import { shelfTopicIds } from '../sample-mall/mall/pages/topics/shelfTopics'
import { logIn } from './support/logIn'
import { openApp, takeTroubles } from './support/openApp'
import { refuse } from './support/refuse'

type Phone = Awaited<ReturnType<typeof openApp>>

const topic = (id: number) => `/subpackages/topic/index?id=${id}`
const claimCall = '**/bind_by_coupon_rule*'
const buttonOf = ({ page }: Phone, coupon: string, name: string) =>
  page.getByRole('link', { name: coupon }).getByRole('button', { name })

/** What the page asks for from now on. */
function listQuestions({ page }: Phone) {
  const questions: string[] = []
  page.on('request', (request) => {
    const isOfPage = /NUBRA-COUPON|front\/page\/\d/.test(request.url())
    if (request.method() === 'GET' && isOfPage) questions.push(request.url())
  })
  return questions
}

// Limits count for each member: every try of a test takes one who has claimed nothing yet.
const unusedMobiles = [2, 3, 4, 11, 12, 13].map((id) => String(13_800_000_000 + id))

async function countCoupons(phone: Phone) {
  await phone.open('/pages/member-center/index')
  const label = await phone.page.getByLabel(/^优惠券 \d/).getAttribute('aria-label')
  return Number(/\d+/.exec(label ?? '')?.[0])
}

/** A visitor's first tap on a coupon opens the login. */
async function logInAt(topicId: number, coupon: string) {
  const phone = await openApp(topic(topicId))
  await buttonOf(phone, coupon, '立即领取').tap()
  await logIn(phone, unusedMobiles.shift()!)
  await phone.page.waitForURL('**/topic/**')
  await phone.settle()
  return phone
}

test('a visitor logs in and claims; two taps on a slow line send one claim', async () => {
  const phone = await logInAt(shelfTopicIds.coupons, '满100减20')
  const held = await countCoupons(phone)
  await phone.open(topic(shelfTopicIds.coupons))
  let claims = 0
  let answer = () => {}
  const answered = new Promise<void>((resolve) => (answer = resolve))
  await phone.page.route(claimCall, async (route) => {
    claims++
    await answered
    await route.continue()
  })
  await buttonOf(phone, '满100减20', '立即领取').tap()
  await phone.page.waitForTimeout(700)
  await buttonOf(phone, '满100减20', '立即领取').tap()
  answer()
  await phone.find('领取成功～')
  await buttonOf(phone, '满100减20', '去使用').waitFor()
  expect(claims).toBe(1)
  await buttonOf(phone, '满100减20', '去使用').tap()
  await phone.page.waitForURL('**/coupons-center/**')
  expect(await countCoupons(phone)).toBe(held + 1)
})

test('a refused claim is told in the words of the mall, and a reminder is kept', async () => {
  const phone = await openApp(topic(shelfTopicIds.coupons), { member: true })
  const questions = listQuestions(phone)
  await buttonOf(phone, '翡翠会员专享券', '立即领取').tap()
  await phone.find('您的会员等级不能领取该券')
  await phone.settle()
  // The whole page would be too much when many are refused at once.
  expect(questions).toHaveLength(2)
  expect(await buttonOf(phone, '翡翠会员专享券', '立即领取').isVisible()).toBe(true)
  expect(takeTroubles().join()).toContain('400')

  await buttonOf(phone, '周末惊喜券', '提醒我').tap()
  await buttonOf(phone, '周末惊喜券', '已订阅').tap()
  await phone.find('还未到领取时间，请稍后再来')
})

test('a package tells what it gave', async () => {
  const phone = await logInAt(shelfTopicIds.coupons, '周末逛街券包')
  await buttonOf(phone, '周末逛街券包', '立即领取').tap()
  await phone.find('获得3张优惠券')
  await phone.find('停车一小时')
  await phone.page.getByRole('button', { name: '关闭' }).last().tap()
  await buttonOf(phone, '周末逛街券包', '已领取').waitFor()
})

test('two of five coupons are the limit, whether claimed on the card or on the page of the coupon', async () => {
  const phone = await logInAt(shelfTopicIds.selections, '火锅 40 元券')
  await phone.find('(5选2)寻味周')
  await buttonOf(phone, '火锅 40 元券', '立即领取').tap()
  await buttonOf(phone, '火锅 40 元券', '去使用').waitFor()

  await phone.tap('寿司 30 元券')
  await phone.page.waitForURL(/coupon-details.*couponActivityId=381/)
  await phone.settle()
  await phone.tap('立即领取')
  await phone.find('去使用')
  await phone.settle()
  await phone.back()
  await buttonOf(phone, '寿司 30 元券', '去使用').waitFor()
  await phone.find('领券已达到限额，下次再来吧')
})

test('a claim that is refused on the page of a coupon asks for that coupon only', async () => {
  const phone = await openApp(topic(shelfTopicIds.selections), { member: true })
  await phone.tap('面馆 8 元券')
  await phone.page.waitForURL(/coupon-details/)
  await phone.settle()
  await refuse(phone, claimCall, '太火爆了，请稍后再试')
  const questions = listQuestions(phone)
  await phone.tap('立即领取')
  await phone.find('太火爆了，请稍后再试')
  await phone.settle()
  expect(questions).toHaveLength(3)
})
