import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { getMallActivities, getMallActivitiesTags } from '@/services/activities/mallActivity'
import { saveMember } from '@/session/member/member'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch, store } from '@/store/store'

import { useTaggedActivities } from './useTaggedActivities'

jest.mock('@/services/activities/mallActivity')

test('a tag stays chosen when the tags are loaded anew, unless they lack it', async () => {
  let names = ['亲子', '手作']
  jest.mocked(getMallActivities).mockResolvedValue({ data: { result: [] } } as never)
  jest
    .mocked(getMallActivitiesTags)
    .mockImplementation(async () => ({ data: names.map((name) => ({ id: name, name })) }) as never)
  dispatch({ type: SUBSITE_SAVE, payload: { id: 1, subsiteName: '' } })
  const { result } = renderHook(() => useTaggedActivities({ forcedDisplay: false }), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  await act(async () => {})
  act(() => result.current.pickTag('手作'))
  await act(async () => dispatch(saveMember({ id: 7, userSession: 'first' })))
  expect(result.current.tagId).toBe('手作')

  names = ['亲子']
  await act(async () => dispatch(saveMember({ id: 8, userSession: 'second' })))
  expect(result.current.tagId).toBe(0)
})
