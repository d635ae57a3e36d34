import { memberOf } from '../member/members'
import type { Domain } from '../wire'
import { messagesOf } from './records/messages'

export const message: Domain = (mall) => {
  mall.get('/WEB-API/front/messages/mine/unread_quantity', (context) => {
    const unread = messagesOf(memberOf(context).id).filter(({ isRead }) => !isRead)
    return context.json(
      [...new Set(unread.map(({ type }) => type))].map((type) => ({
        message_type: type,
        unread_num: unread.filter((each) => each.type === type).length,
      })),
    )
  })
}
