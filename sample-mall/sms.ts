import { checkCaptcha, countTry } from './captcha'
import type { Domain } from './mall'
import { visitorOf } from './members'
import { checkMobile } from './passport'

export const sms: Domain = (mall) => {
  mall.post('/NUBRA-MESSAGE/front/sms/:event/send', async (context) => {
    const { mobile, picture_captcha: captcha } = await context.req.json()
    checkMobile(mobile ?? visitorOf(context)?.mobile)
    checkCaptcha(context, captcha)
    countTry(context)
    return context.body(null, 200)
  })
}
