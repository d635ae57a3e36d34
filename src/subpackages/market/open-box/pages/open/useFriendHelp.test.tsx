import { act, renderHook } from '@testing-library/react-native'
import { AxiosError } from 'axios'
import { Provider } from 'react-redux'

import { postHelpRecords } from '@/services/campaigns/helpRecord'
import { MEMBER_SAVE } from '@/store/slices/member'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch, store } from '@/store/store'

import { useFriendHelp } from './useFriendHelp'

jest.mock('@/services/campaigns/helpRecord')
jest.mock('@/session/requestErrorHandler')
jest.mock('@/platform/navigation/PageHost', () => ({ useIsPageShown: () => true }))
jest.mock('@/platform/navigation/usePageQuery', () => ({
  usePageQuery: () => ({ scene: 'id=12&u=34&s=5' }),
}))

const enterMall = (id: number) =>
  act(async () => void dispatch({ type: SUBSITE_SAVE, payload: { id, subsiteName: '门店' } }))

test.each([
  [500, 2],
  [400, 1],
])("a help waits for the link's mall; refused with %i, two visits there send %i", async (code, count) => {
  const refusal = Object.assign(new AxiosError(), { response: { data: { code } } })
  jest.mocked(postHelpRecords).mockReset().mockRejectedValue(refusal)
  dispatch({ type: MEMBER_SAVE, payload: { id: 7, userSession: '' } })
  await enterMall(1)
  renderHook(useFriendHelp, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> })
  expect(postHelpRecords).not.toHaveBeenCalled()

  await enterMall(5)
  expect(postHelpRecords).toHaveBeenCalledWith({ objectId: '12', helpMemberId: '34', type: 'OPEN_BOX' })
  await enterMall(1)
  await enterMall(5)
  expect(postHelpRecords).toHaveBeenCalledTimes(count)
})
