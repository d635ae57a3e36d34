import { act, renderHook } from '@testing-library/react-native'
import { AxiosError } from 'axios'

import { cancelLikeNote, likeNote } from '@/services/content/note'
import type { TopicNote } from '@/services/content/topic'
import { isMemberLogin } from '@/session/login/loginStatus'

import { useInstantLike } from './useInstantLike'

jest.mock('@/services/content/note')
jest.mock('@/services/errorReporter')
jest.mock('@/session/login/loginStatus')

test('a like whose answer is lost stays, and can be taken back', async () => {
  jest.mocked(isMemberLogin).mockReturnValue(true)
  jest.mocked(likeNote).mockRejectedValue(new AxiosError('Network Error'))
  let note = { id: 1, likeCount: 7 } as TopicNote
  const { result } = renderHook(() => useInstantLike((_, change) => (note = change(note)), jest.fn()))
  const tap = () => act(async () => result.current(note))
  await tap()
  expect(note).toMatchObject({ memberLike: true, likeCount: 8 })
  await tap()
  expect(note).toMatchObject({ memberLike: false, likeCount: 7 })
  expect(cancelLikeNote).toHaveBeenCalledWith(1)
})
