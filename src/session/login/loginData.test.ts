import { pendingPromise } from '@/common/pure/promises'
import { getProfile } from '@/services/member/memberAccount'
import { getMembershipCardsBySubSiteId } from '@/services/member/memberCardLevel'
import { dispatch, getState } from '@/store/store'

import { initMemberDataV2 } from './loginData'

jest.mock('@/platform/device/badge')
jest.mock('@/platform/partners/push', () => ({ getPushId: async () => Promise.reject(new Error('no push')) }))
jest.mock('@/services/errorReporter')
jest.mock('@/services/member/memberAccount')
jest.mock('@/services/member/memberCardLevel')

const login = (memberId: number) =>
  initMemberDataV2({ memberId, userSession: `session ${memberId}`, newMember: false } as never)
const answered = <Data>(data: Data) => ({ data }) as never

test('after a change of members nothing of the first is left, whatever fails or comes late', async () => {
  dispatch({ type: 'subsite/save', payload: { id: 1, subsiteName: '澜枫广场' } })
  jest.mocked(getMembershipCardsBySubSiteId).mockResolvedValueOnce(answered([{ cardNo: '8600 0001' }]))
  jest.mocked(getProfile).mockResolvedValueOnce(answered({ nickName: '林夏' }))
  await login(1)
  expect(getState().memberCard.entity).toEqual({ cardNo: '8600 0001' })

  const [late, answerLate] = pendingPromise<never>()
  jest.mocked(getProfile).mockReturnValueOnce(late)
  const first = login(1)
  jest.mocked(getMembershipCardsBySubSiteId).mockRejectedValueOnce(new Error('away'))
  jest.mocked(getProfile).mockResolvedValueOnce(answered({ nickName: '周舟' }))
  await login(2)
  answerLate(answered({ nickName: '林夏' }))
  await first
  expect(getState()).toMatchObject({
    member: { entity: { id: 2 } },
    profile: { entity: { nickName: '周舟' } },
    memberCard: { entity: undefined },
  })
})
