import { ScrollVideoNotesSceneType as Scene } from '@/common/enums/content'
import { backEndAnswers } from '@/services/testing/backEnd'

import { videoSourceOf } from './videoSource'

const noteList = [
  { id: 1, noteId: 1, contentType: 'VIDEO' },
  { id: 2, noteId: 2, contentType: 'PICTURE' },
  { id: 3, noteId: 3, contentType: 'VIDEO' },
]
const record = { noteList, memberId: 4, params: { merchantId: 101 }, page: 2, perPage: 10, totalPage: 3 }

test.each([
  [Scene.MerchantNotes, '/merchant_notes?merchant_id=101&page=3&page_size=10'],
  [Scene.UserHomeMineNotes, '/notes/mine?page=3&per_page=10'],
  [Scene.UserHomeMineCollects, '/notes/mine/collected?page=3&per_page=10'],
  [Scene.UserHomeMineLiked, '/notes/mine/liked?page=3&per_page=10'],
  [Scene.UserHomeNotes, '/users/4/notes?page=3&per_page=10'],
  [Scene.UserHomeCollects, '/users/4/collected_notes?page=3&per_page=10'],
])('%s starts with the videos of its list and goes on with %s', async (sceneType, path) => {
  const source = videoSourceOf('3', { ...record, sceneType })
  expect(source).toMatchObject({ ids: ['1', '3'], page: 2, hasMore: true })
  const calls = backEndAnswers({ result: noteList.slice(0, 2), totalPage: 3 })
  expect(await source.request(3)).toEqual({ ids: ['1'], totalPage: 3 })
  expect(calls[0]?.line).toContain(path)
})

test('a list without the opened note gives way to the recommended videos, which do not repeat it', async () => {
  const source = videoSourceOf('9', { ...record, sceneType: Scene.MerchantNotes })
  expect(source.ids).toEqual(['9'])
  backEndAnswers({ result: [8, 9, 10], totalPage: 1 })
  expect((await source.request(1)).ids).toEqual(['8', '10'])
})
