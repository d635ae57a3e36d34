/** @jest-environment node */
import { couponsOf } from '../coupons/records/coupons'
import { createMall } from '../createMall'
import { balanceOf } from '../points/records/ledger'
import { members, openSession } from './members'

const mall = createMall()
const [member] = members
const headers = { userSession: openSession(member!), 'content-type': 'application/json' }
const path = '/AFFILIATE-MARKETING/front/checkin/records'

const points = () => balanceOf({ memberId: member!.id, subsiteId: 1 }, 'points')
const coupons = () => couponsOf(member!.id, 'ENABLED')

const checkIn = (activity_id: number, subsite_id: number) =>
  mall.request(path, { method: 'POST', headers, body: JSON.stringify({ activity_id, subsite_id }) })
const record = async () => (await mall.request(`${path}?activity_id=701`, { headers })).json()

test('a member checks in once a day: the days grow, and the rewards are the member’s', async () => {
  const before = { points: points(), coupons: coupons().length }
  const { total_count: total, continuous_checkin_count: inARow } = await record()
  const { reward_rule: earned } = await (await checkIn(701, 1)).json()
  expect(await record()).toMatchObject({
    today_checkin: true,
    total_count: total + 1,
    continuous_checkin_count: inARow + 1,
  })
  expect(points()).toBe(before.points + earned.asset_rewards[0].value)
  expect(coupons()).toHaveLength(before.coupons + earned.coupon_rewards.length)

  const again = await checkIn(701, 1)
  expect([again.status, await again.json()]).toEqual([400, { code: 600005003, message: expect.any(String) }])
  expect((await checkIn(702, 1)).status).toBe(400)
})
