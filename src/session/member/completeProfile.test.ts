import { pendingPromise } from '@/common/pure/promises'
import { getImproveInformationRewardEligibility } from '@/services/member/memberAccount'
import { MEMBER_SAVE } from '@/store/slices/member'
import { dispatch, getState } from '@/store/store'

import {
  checkCompleteProfileStatus,
  resetCompleteProfileStatusLogout,
  resetCompleteProfileStatusOnSubsiteChange,
} from './completeProfile'

jest.mock('@/services/member/memberAccount')
const ask = jest.mocked(getImproveInformationRewardEligibility)
const answer = (data: boolean) => ({ data }) as Awaited<ReturnType<typeof ask>>

const login = (id: number) => dispatch({ type: MEMBER_SAVE, payload: { id, userSession: 'session' } })
const status = () => getState().profile.completeProfileStatus

beforeEach(() => {
  ask.mockReset()
  resetCompleteProfileStatusLogout()
  login(1)
})

test('a visitor earns nothing, and nobody is asked', async () => {
  dispatch({ type: MEMBER_SAVE, payload: null })
  expect(await checkCompleteProfileStatus(true)).toBe(false)
  expect(ask).not.toHaveBeenCalled()
})

test('the back end is asked once for a mall, and again by force or in another one', async () => {
  ask.mockResolvedValue(answer(true))
  expect(await checkCompleteProfileStatus(false, true)).toBe(true)
  expect(await checkCompleteProfileStatus()).toBe(true)
  expect(ask).toHaveBeenCalledTimes(1)
  ask.mockResolvedValue(answer(false))
  expect(await checkCompleteProfileStatus(true)).toBe(false)
  expect(status()).toEqual({ activityStatus: 'COMPLETED', popupCheckStatus: 'TRUE' })
  resetCompleteProfileStatusOnSubsiteChange()
  expect(status()).toEqual({ activityStatus: 'UN_CHECK', popupCheckStatus: 'TRUE' })
  await checkCompleteProfileStatus()
  expect(ask).toHaveBeenCalledTimes(3)
})

test('an answer about the member before is not kept for the next one', async () => {
  const [late, settle] = pendingPromise<ReturnType<typeof answer>>()
  ask.mockReturnValue(late)
  const checked = checkCompleteProfileStatus()
  login(2)
  settle(answer(true))
  expect(await checked).toBe(false)
  expect(status().activityStatus).toBe('UN_CHECK')
})

test('an answer counts although the same member was saved meanwhile', async () => {
  ask.mockResolvedValue(answer(true))
  const checked = checkCompleteProfileStatus()
  login(1)
  expect(await checked).toBe(true)
})
