import { sensors } from '@/platform/partners/sensors'
import { dispatch } from '@/store/store'

import { saveMember } from '../member/member'
import { saveProfile } from '../member/profile'
import { initSensors, memberAge, Sensors } from './analytics'

jest.mock('@/platform/partners/sensors')

test('nothing is told before the analytics has started; then names are sent in snake case', async () => {
  Sensors.track('cart_add', { goodsId: 7 })
  expect(Sensors.subsite.name).toBe('')
  expect(sensors.track).not.toHaveBeenCalled()

  await initSensors()
  Sensors.track('cart_add', { userOrgname: 'A', goods_code: 1 })
  expect(sensors.track).toHaveBeenCalledWith('cart_add', { user_orgname: 'A', goods_code: 1 })
  dispatch(saveMember({ id: 7, userSession: 'secret' }))
  expect(sensors.login).toHaveBeenCalledWith('7')
  dispatch(saveProfile({ nickName: '林夏', memberGrade: '金卡' }))
  expect(sensors.profileSet).toHaveBeenCalledWith(
    expect.objectContaining({ nick_name: '林夏', member_rank: '金卡' }),
  )
})

test.each([
  ['', ''],
  ['2024-12-31', 0],
  ['2025-01-01', -1],
  ['1990-05-21', 34],
  ['1990-05-22', 33],
  ['1990-04-30', 34],
  ['1990-06-01', 33],
])('on the 21st of May 2024, who was born on "%s" is %s', (birthday, age) => {
  jest.useFakeTimers({ now: new Date(2024, 4, 21) })
  expect(memberAge(birthday)).toBe(age)
  jest.useRealTimers()
})
