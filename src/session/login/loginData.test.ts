import { act } from '@testing-library/react-native'

import { pendingPromise } from '@/common/pure/promises'
import { tapWatchers } from '@/platform/device/taps'
import { getCurrentPages, navigateTo } from '@/platform/navigation/router'
import { captureException } from '@/services/errorReporter'
import { getProfile } from '@/services/member/memberAccount'
import { getMembershipCardsBySubSiteId } from '@/services/member/memberCardLevel'
import { isPartOfLogin } from '@/services/request/changes'
import { dispatch, getState } from '@/store/store'
import { openHome } from '@/store/testing/openPage'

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

const pages = ['form', 'subpackages/my-profile/index', 'link', 'login']

test.each([
  ['who logs in again finds all pages below the login', 1, pages],
  ['somebody else finds only the profile', 2, [pages[1], 'login']],
])('%s', async (_, next, left) => {
  jest.mocked(getProfile).mockResolvedValue(answered({}))
  await openHome(() => null, Object.fromEntries(pages.map((page) => [page, () => null])))
  await login(1)
  for (const url of pages) await act(() => navigateTo({ url: `/${url}` }))
  await act(() => login(next))
  expect(getCurrentPages().map(({ route }) => route)).toEqual(['pages/home/index', ...left])
})

test('what the pages ask for after the last touch is part of the login', async () => {
  jest.mocked(getProfile).mockResolvedValue(answered({}))
  tapWatchers.onTouchStart?.({ nativeEvent: { pageX: 1, pageY: 1 } } as never)
  await login(1)
  expect(isPartOfLogin()).toBe(true)
})

test('a profile that fails at the login comes a little later, and a failed push registration is reported', async () => {
  jest.useFakeTimers()
  jest.mocked(getProfile).mockRejectedValueOnce(new Error('502'))
  jest.mocked(getProfile).mockResolvedValueOnce(answered({ nickName: '陈可' }))
  await expect(initMemberDataV2({ memberId: 3, newMember: true } as never)).rejects.toThrow('502')
  await jest.advanceTimersByTimeAsync(2000)
  jest.useRealTimers()
  expect(getState()).toMatchObject({
    member: { entity: { id: 3, isNewMember: true } },
    profile: { entity: { nickName: '陈可' } },
  })
  expect(captureException).toHaveBeenCalledWith(new Error('no push'))
})
