import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { getMallActivities, getMallActivitiesTags } from '@/services/activities/mallActivity'
import { saveMember } from '@/session/member/member'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch, store } from '@/store/store'

import { useTaggedActivities } from './useTaggedActivities'

jest.mock('@/services/activities/mallActivity')
jest.mock('@/services/errorReporter')

async function draw() {
  dispatch({ type: SUBSITE_SAVE, payload: { id: 1, subsiteName: '' } })
  const { result } = renderHook(() => useTaggedActivities({ forcedDisplay: false }), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  await act(async () => {})
  return result
}

test('a tag stays chosen when the tags are loaded anew, unless they lack it', async () => {
  let names = ['亲子', '手作']
  jest.mocked(getMallActivities).mockResolvedValue({ data: { result: [] } } as never)
  jest
    .mocked(getMallActivitiesTags)
    .mockImplementation(async () => ({ data: names.map((name) => ({ id: name, name })) }) as never)
  const result = await draw()
  act(() => result.current.pickTag('手作'))
  await act(async () => dispatch(saveMember({ id: 7, userSession: 'first' })))
  expect(result.current.tagId).toBe('手作')

  names = ['亲子']
  await act(async () => dispatch(saveMember({ id: 8, userSession: 'second' })))
  expect(result.current.tagId).toBe(0)
})

test('a tag whose activities have failed does not show those of the last one', async () => {
  jest.mocked(getMallActivitiesTags).mockResolvedValue({ data: [{ id: 1, name: '亲子' }] } as never)
  jest.mocked(getMallActivities).mockResolvedValueOnce({ data: { result: [{ id: 5 }] } } as never)
  const result = await draw()
  expect(result.current.activities).toHaveLength(1)
  jest.mocked(getMallActivities).mockRejectedValueOnce(new Error('offline'))
  await act(async () => result.current.pickTag(1))
  expect(result.current).toMatchObject({ activities: [], failure: { error: { message: 'offline' } } })
})
