import { type Domain, refuse } from '../wire'
import { checkCaptcha, countTry } from './captcha'
import { members, visitorOf } from './members'
import { checkMobile } from './passport'

export const sms: Domain = (mall) => {
  mall.post('/NUBRA-MESSAGE/front/sms/:event/send', async (context) => {
    const { mobile, picture_captcha: captcha } = await context.req.json()
    checkMobile(mobile ?? visitorOf(context)?.mobile)
    const isKnown = members.some((known) => known.mobile === mobile)
    const event = context.req.param('event')
    if (event === 'MOBILE_BIND' && isKnown) refuse(13004, '该手机号已注册')
    if (event === 'FIND_PASSWORD' && !isKnown) refuse(13008, '该手机号尚未注册')
    checkCaptcha(context, captcha)
    countTry(context)
    return context.body(null, 200)
  })
}
