import type { Domain } from './mall'
import { visitorOf } from './members'
import { checkMobile } from './passport'

export const sms: Domain = (mall) => {
  mall.post('/NUBRA-MESSAGE/front/sms/:event/send', async (context) => {
    const { mobile } = await context.req.json()
    checkMobile(mobile ?? visitorOf(context)?.mobile)
    return context.body(null, 200)
  })
}
