/** @jest-environment node */
import { createMall } from '../createMall'
import { memberById, openSession } from '../member/members'
import { parkingCouponsOf } from '../parking/records/fees'
import { balanceOf } from '../points/records/ledger'
import { scratchCardIds, wheelIds } from './records/gameIds'

const mall = createMall()

async function post(memberId: number, path: string, body: object = {}) {
  const headers = { userSession: openSession(memberById(memberId)) }
  const answer = await mall.request(`/AFFILIATE-MARKETING/front/${path}`, {
    method: 'POST',
    headers,
    body: JSON.stringify(body),
  })
  return answer.json()
}

const draw = (memberId: number, id: number, using_point = false) =>
  post(memberId, `lottery_activities/${id}/lotteries`, { using_point })

test('the first prize of the wheel is a coupon that the car park takes', async () => {
  const before = parkingCouponsOf(1).length
  expect(await draw(1, wheelIds.running)).toMatchObject({ sequence: 3, name: '停车两小时' })
  expect(parkingCouponsOf(1)).toHaveLength(before + 1)
})

test('chances run out, a share earns one once, and a bought one takes its price', async () => {
  const id = scratchCardIds.running
  const points = () => balanceOf({ memberId: 2, subsiteId: 1 }, 'points')
  const share = () => post(2, 'share_records', { object_id: id, type: 'SCRATCH_CARD' })
  await share()
  await share()
  for (const sequence of [1, 2, 3]) expect(await draw(2, id)).toMatchObject({ sequence })
  expect((await draw(2, id)).message).toBe('抽奖次数已用完')
  const before = points()
  expect(await draw(2, id, true)).toMatchObject({ sequence: 4 })
  expect(points()).toBe(before - 200)
})

test.each([
  [wheelIds.ended, '活动已结束'],
  [wheelIds.soldOut, '奖品已领光'],
  [wheelIds.levelBound, '您的会员等级不符合参与条件'],
  [scratchCardIds.thin, '积分不足'],
])('a draw for points in game %i is refused with "%s", and costs nothing', async (id, message) => {
  expect((await draw(3, id, true)).message).toBe(message)
  expect(balanceOf({ memberId: 3, subsiteId: 1 }, 'points')).toBe(120)
})
