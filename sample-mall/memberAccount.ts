import type { Domain } from './mall'
import { closeSession, memberOf, openCard } from './members'

export const memberAccount: Domain = (mall) => {
  mall.get('/NUBRA-MEMBER/front/members/mine/profile', (context) => {
    const { id, mobile, nick_name, avatar_url: pic, gender, birthday, reg_time } = memberOf(context)
    return context.json({ id, mobile, nick_name, pic, gender, birthday, reg_time })
  })

  mall.get('/NUBRA-MEMBER/front/members/mine/certification', (context) => {
    const { real_name: name, gender, birthday } = memberOf(context)
    return context.json({ certification: { name, gender, birthday } })
  })

  mall.post('/NUBRA-MEMBER/front/members/mine/certification', async (context) => {
    const { name: real_name, gender, birthday, crm_sub_site_code: subsiteId } = await context.req.json()
    const member = memberOf(context)
    Object.assign(member, { real_name, gender, birthday })
    openCard(member, Number(subsiteId))
    return context.body(null, 204)
  })

  mall.post('/NUBRA-MEMBER/front/members/logout', (context) => {
    closeSession(context)
    return context.body(null, 204)
  })
}
