/** @jest-environment node */
import { createMall } from '../createMall'
import { addMember, openSession } from '../member/members'

const tasks = '/AFFILIATE-MARKETING/front/browse_activities'

afterEach(() => jest.restoreAllMocks())

test('a browse is rewarded after its time, and once', async () => {
  const mall = createMall()
  const headers = { userSession: openSession(addMember('13900008801')) }
  const ask = async (path: string, body?: object) =>
    (
      await mall.request(tasks + path, {
        headers,
        ...(body && { method: 'POST', body: JSON.stringify(body) }),
      })
    ).json()

  const { browse_token, merchant_id } = await ask('/801/target_page_info')
  const report = () => ask('/browse_record', { browse_token })
  expect(merchant_id).toBe(101)
  expect(await report()).toMatchObject({ message: '浏览时间不足' })
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 15_000)
  expect(await report()).toEqual({ reward_point: 5 })
  expect(await report()).toMatchObject({ message: '浏览任务已失效' })
  expect(await ask('?activityIds=801,802')).toMatchObject([
    { today_reward_count: 1 },
    { today_reward_count: 0 },
  ])
})
