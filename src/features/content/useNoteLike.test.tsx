import { act, renderHook } from '@testing-library/react-native'

import { cancelLikeNote, likeNote, postBehaviorRecords } from '@/services/content/note'
import type { NoteListItem } from '@/services/content/noteListItem'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { isMemberLogin } from '@/session/login/loginStatus'

import { tellReaction } from './noteReaction'
import { useNoteLike } from './useNoteLike'

jest.mock('@/services/content/note')
jest.mock('@/services/errorReporter')
jest.mock('@/session/login/loginPage')
jest.mock('@/session/login/loginStatus')

let notes: NoteListItem[]

async function tap(...taps: [id: number, wasLiked: boolean][]) {
  const { result } = renderHook(() => useNoteLike((change) => (notes = notes.map(change))))
  await act(async () => taps.forEach((values) => result.current(...values)))
  return notes.map(({ memberLiked, likedCount }) => [!!memberLiked, likedCount])
}

beforeEach(() => {
  jest.resetAllMocks()
  jest.mocked(isMemberLogin).mockReturnValue(true)
  jest.mocked(postBehaviorRecords).mockRejectedValue(new Error('not heard'))
  notes = [
    { noteId: 1, contentType: 'PICTURE', likedCount: '7' },
    { noteId: 2, contentType: 'VIDEO', likedCount: 0, memberLiked: true },
  ]
})

test('a double tap likes once', async () => {
  expect(await tap([1, false], [1, false])).toEqual([
    [true, 8],
    [true, 0],
  ])
  expect(likeNote).toHaveBeenCalledTimes(1)
  expect(postBehaviorRecords).toHaveBeenCalledWith({ objectId: 1, behaviorType: 'LIKE' })
})

test('a like that is taken back counts down, but not below 0', async () => {
  expect(await tap([2, true])).toEqual([
    [false, '7'],
    [false, 0],
  ])
  expect(cancelLikeNote).toHaveBeenCalledWith(2)
  expect(postBehaviorRecords).not.toHaveBeenCalled()
})

test('a refused like changes nothing', async () => {
  jest.mocked(likeNote).mockRejectedValue(new Error('refused'))
  expect((await tap([1, false]))[0]).toEqual([false, '7'])
})

test('a visitor is led to log in', async () => {
  jest.mocked(isMemberLogin).mockReturnValue(false)
  await tap([1, false])
  expect(navigateToLoginByTenant).toHaveBeenCalled()
  expect(likeNote).not.toHaveBeenCalled()
})

test('a like that is given on another page counts once, and a collect does not', () => {
  renderHook(() => useNoteLike((change) => (notes = notes.map(change))))
  act(() => {
    tellReaction({ noteId: '1', kind: 'like', isGiven: true })
    tellReaction({ noteId: 1, kind: 'like', isGiven: true })
    tellReaction({ noteId: 2, kind: 'collect', isGiven: false })
  })
  expect(notes).toMatchObject([
    { memberLiked: true, likedCount: 8 },
    { memberLiked: true, likedCount: 0 },
  ])
})
