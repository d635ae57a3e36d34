/** @jest-environment node */
import { createMall } from '../createMall'
import { memberIds } from '../member/memberIds'
import { memberById, openSession } from '../member/members'
import { couponRuleIds } from './records/couponRuleIds'
import { couponsOf } from './records/coupons'

afterEach(() => jest.useRealTimers())

test("the till takes the first store-only coupon whose code shows, and nobody gets another's code", async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] })
  const mall = createMall()
  const [first, second] = couponsOf(memberIds.linXia, 'ENABLED').filter(
    ({ rule }) => rule.id === couponRuleIds.storeOnly,
  )
  async function ask(coupon = first, memberId = memberIds.linXia) {
    const answer = await mall.request('/NUBRA-COUPON/front/coupons/consume_code', {
      method: 'POST',
      headers: { userSession: openSession(memberById(memberId)) },
      body: JSON.stringify({ coupon_no: coupon?.number }),
    })
    return answer.json()
  }

  expect(await ask(first, memberIds.guBei)).toMatchObject({ message: '优惠券不存在' })
  await ask(second)
  const { status, expire_in } = await ask(first)
  expect(status).toBe('ENABLED')
  jest.advanceTimersByTime(expire_in * 1000)
  expect([(await ask(first)).status, (await ask(second)).status]).toEqual(['USED', 'ENABLED'])
})
