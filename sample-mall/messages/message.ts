import type { Context } from 'hono'

import type { MessageUnread } from '@/store/slices/message'

import { memberOf } from '../member/members'
import { type Domain, onTheWire, paged, type Told } from '../wire'
import { describeMessage } from './describeMessage'
import { messagesOf } from './records/messages'

const ofTypes = (context: Context, types: string[]) =>
  messagesOf(memberOf(context).id).filter(({ type }) => types.includes(type))

const list = (context: Context, types: string[]) =>
  context.json(onTheWire(paged(context, ofTypes(context, types).map(describeMessage))))

export const message: Domain = (mall) => {
  mall.get('/WEB-API/front/messages/mine', (context) =>
    list(context, context.req.queries('message_types') ?? []),
  )
  mall.get('/WEB-API/front/comment_note_messages/mine', (context) => list(context, ['COMMENT']))
  mall.get('/WEB-API/front/liked_note_messages/mine', (context) => list(context, ['LIKED', 'FAVORITES']))
  mall.get('/WEB-API/front/follow_note_messages/mine', (context) => list(context, ['FOLLOW']))

  mall.put('/WEB-API/front/messages/mine/status', async (context) => {
    const { message_types: types } = await context.req.json()
    for (const each of ofTypes(context, [types].flat())) each.isRead = true
    return context.body(null, 204)
  })

  mall.get('/WEB-API/front/messages/mine/unread_quantity', (context) => {
    const unread = messagesOf(memberOf(context).id).filter(({ isRead }) => !isRead)
    return context.json(
      onTheWire(
        [...new Set(unread.map(({ type }) => type))].map((type): Told<MessageUnread> => ({
          messageType: type,
          unreadNum: unread.filter((each) => each.type === type).length,
        })),
      ),
    )
  })
}
