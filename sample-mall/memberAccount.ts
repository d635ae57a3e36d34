import type { Domain } from './mall'
import { closeSession, memberOf } from './members'

export const memberAccount: Domain = (mall) => {
  mall.get('/NUBRA-MEMBER/front/members/mine/profile', (context) => {
    const { id, mobile, nick_name, avatar_url: pic, gender, birthday, reg_time } = memberOf(context)
    return context.json({ id, mobile, nick_name, pic, gender, birthday, reg_time })
  })

  mall.post('/NUBRA-MEMBER/front/members/logout', (context) => {
    closeSession(context)
    return context.body(null, 204)
  })
}
