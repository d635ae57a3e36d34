import type { Domain } from './mall'
import { closeAccount, memberOf } from './members'
import { checkMobile, checkSmsCode, closedNumbers } from './passport'
import { proveNumber } from './proofs'

export const verificationCode: Domain = (mall) => {
  mall.post('/MEMBER-CENTER/public/members/login_password/verify_code_token', async (context) => {
    const { code, number } = await context.req.json()
    checkMobile(number)
    checkSmsCode(context, code)
    return context.json({ token: proveNumber(number) })
  })

  mall.post('/MEMBER-CENTER/front/members/mine/log_off', async (context) => {
    const member = memberOf(context)
    checkSmsCode(context, (await context.req.json()).sms_verify_code)
    closedNumbers.push(member.mobile)
    closeAccount(member)
    return context.body(null, 204)
  })
}
