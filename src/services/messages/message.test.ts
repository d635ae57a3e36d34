import { backEndAnswers } from '../testing/backEnd'
import { getMessageInfos, MessageType, putMessageStatus } from './message'

const page = { page: 2, perPage: 20 }

test.each([
  [MessageType.Liked, 'GET /WEB-API/front/liked_note_messages/mine?page=2&per_page=20'],
  [MessageType.Comment, 'GET /WEB-API/front/comment_note_messages/mine?page=2&per_page=20'],
  [
    MessageType.Voice,
    'GET /WEB-API/front/messages/mine?page=2&per_page=20&message_types=VOICE&field=createTime',
  ],
])('the messages of type %s have their own list', async (messageType, line) => {
  const answer = { ...page, totalNum: 1, totalPage: 1, result: [{ createTime: '2024-05-01 10:00:00' }] }
  const calls = backEndAnswers(answer)
  expect(await getMessageInfos({ messageType, ...page })).toEqual(answer)
  expect(calls.map((call) => call.line)).toEqual([line])
})

test('a new follower is the one who did something', async () => {
  backEndAnswers({
    result: [
      { content: { memberId: 8, avatar: 'new.png', operatorAvatar: 'old.png' } },
      { content: { operatorId: 9, operatorAvatar: 'own.png' } },
    ],
  })
  const { result } = await getMessageInfos({ messageType: MessageType.Follow, ...page })
  expect(result.map(({ content }) => [content?.operatorId, content?.operatorAvatar])).toEqual([
    [8, 'new.png'],
    [9, 'own.png'],
  ])
})

test('what has no messages asks for none', async () => {
  const calls = backEndAnswers()
  expect(await getMessageInfos({ messageType: MessageType.Service, ...page })).toEqual({
    ...page,
    totalNum: 0,
    totalPage: 1,
    result: [],
  })
  await putMessageStatus([])
  expect(calls).toEqual([])
})
