import { act, fireEvent, screen } from '@testing-library/react-native'

import { pendingPromise } from '@/common/pure/promises'
import { signHandle } from '@/features/distribution/signHandle'
import * as distribution from '@/services/distribution/distribution'
import { getMemberIdentities } from '@/services/member/memberAccount'
import { saveMember } from '@/session/member/member'
import { dispatch } from '@/store/store'
import { comeBack, leave, openPage } from '@/store/testing/openPage'

import DistributionHome from '.'

jest.mock('@/features/distribution/signHandle')
jest.mock('@/platform/overlays/loading')
jest.mock('@/services/distribution/distribution')
jest.mock('@/services/member/memberAccount')
jest.mock('@/session/tracking/tracker')
jest.mock('./loadSignUrl', () => ({ loadSignUrl: async () => 'https://sign.example/1' }))
jest.useFakeTimers()

const answer = (call: (...values: never[]) => Promise<unknown>, data: unknown) =>
  jest.mocked(call).mockResolvedValue({ data } as never)
const notice = '您的申请正在审核中'
const answerApplication = (signStatus: number) =>
  answer(distribution.getMembersIdentitiesApply, { auditStatus: 'WAITING', signStatus, message: notice })

/** An applicant is led to the contract, and signs it. */
beforeEach(async () => {
  jest.clearAllMocks()
  answer(distribution.getIsSupportChinaums, true)
  answer(distribution.getDistributionType, null)
  answer(distribution.getDistributionCommissionAccount, {})
  answer(distribution.getDistributionSettlementData, {})
  answer(getMemberIdentities, [])
  answerApplication(0)
  dispatch(saveMember({ id: 7, userSession: 'first' }))
  await openPage('/subpackages/distribution/index', DistributionHome)
  await leave()
  answerApplication(1)
})

test('who comes back from the contract hears how the application stands', async () => {
  await comeBack()
  expect(signHandle).toHaveBeenCalledTimes(1)
  expect(screen.getByText(notice)).toBeOnTheScreen()
  await act(async () => fireEvent.press(screen.getByText('我知道了')))
})

test('who is a distributor by then does not, however late that is known', async () => {
  const [identities, arrive] = pendingPromise<never>()
  jest.mocked(getMemberIdentities).mockReturnValue(identities)
  await comeBack()
  await act(async () => arrive({ data: ['DISTRIBUTOR'] } as never))
  expect(screen.queryByText(notice)).toBeNull()
  expect(screen.getByText('我的战绩')).toBeOnTheScreen()
})
