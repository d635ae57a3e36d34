import { act } from '@testing-library/react-native'
import { AxiosError } from 'axios'

import { postHelpRecords } from '@/services/campaigns/helpRecord'
import { MEMBER_SAVE } from '@/store/slices/member'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch } from '@/store/store'
import { comeBack, leave, openPage } from '@/store/testing/openPage'

import { useFriendHelp } from './useFriendHelp'

jest.mock('@/services/campaigns/helpRecord')
jest.mock('@/session/requestErrorHandler')

function Landing() {
  useFriendHelp()
  return null
}

const enterMall = (id: number) =>
  act(async () => void dispatch({ type: SUBSITE_SAVE, payload: { id, subsiteName: '门店' } }))

test.each([
  [401, 2],
  [500, 2],
  [400, 1],
])("a help waits for the link's mall; refused with %i, two visits there send %i", async (status, count) => {
  const refusal = Object.assign(new AxiosError(), { response: { status } })
  jest.mocked(postHelpRecords).mockReset().mockRejectedValue(refusal)
  dispatch({ type: MEMBER_SAVE, payload: { id: 7, userSession: '' } })
  await enterMall(1)
  await openPage(`/landing?scene=${encodeURIComponent('id=12&u=34&s=5')}`, Landing)
  expect(postHelpRecords).not.toHaveBeenCalled()

  await enterMall(5)
  expect(postHelpRecords).toHaveBeenCalledWith({ objectId: '12', helpMemberId: '34', type: 'OPEN_BOX' })
  await leave()
  await comeBack()
  expect(postHelpRecords).toHaveBeenCalledTimes(count)
})
