import { VysSendEvent } from '@/common/enums/message'

import { type Answer, post } from './client'
import { postVysSend } from './sms'

/** Sends the code that setting a payment password asks for. */
export const putPayPassword = (pictureCaptcha?: string): Answer =>
  postVysSend(VysSendEvent.CenterBeforeChangePayPassword, { pictureCaptcha })

/** Sends the code that closing the account asks for. */
export const putLogoff = (pictureCaptcha?: string): Answer =>
  postVysSend(VysSendEvent.MemberLogoffValidation, { pictureCaptcha })

/** Status 200: the answer's token proves the number to whatever resets the login password. */
export const postLoginVerifyCodeToken = (code: {
  code: string
  number: string
  subsiteId?: string
}): Answer<{ token: string }> => post('/MEMBER-CENTER/public/members/login_password/verify_code_token', code)

/** Closes the account for good. */
export const postLogOff = (confirmation: { mobile: string; smsVerifyCode: string }): Answer =>
  post('/MEMBER-CENTER/front/members/mine/log_off', confirmation)
