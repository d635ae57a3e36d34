import { memberOf } from '../member/members'
import type { Domain } from '../wire'

export const message: Domain = (mall) => {
  mall.get('/WEB-API/front/messages/mine/unread_quantity', (context) => {
    memberOf(context)
    return context.json([
      { message_type: 'MARKETING', unread_num: 2 },
      { message_type: 'VOICE', unread_num: 1 },
    ])
  })
}
