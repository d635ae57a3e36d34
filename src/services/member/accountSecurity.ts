import { VysSendEvent } from '@/common/enums/message'
import { PaymentMode } from '@/common/enums/payment'

import { type Answer, get, post, put } from '../client'
import { postVysSend } from './sms'

export interface SmsCode {
  code: string
  /** The mobile number that it was sent to. */
  number: string
}

export interface NewMobile {
  mobile: string
  /** The one that was sent to the new number. */
  smsVerifyCode: string
  /** The proof that the member holds the present number. */
  token: string
}

export interface NewLoginPassword {
  mobile: string
  password: string
  /** The proof that the number is the member's own. */
  token: string
}

const encrypted = { encrypted: true }

/** A code for setting the login password. */
export const postFrontSms = (mobile: string, pictureCaptcha?: string): Answer =>
  postVysSend(VysSendEvent.FindPassword, { mobile, pictureCaptcha })

/** Status 200: the answer's token proves the number to whatever resets the login password. */
export const postLoginVerifyCodeToken = (code: SmsCode & { subsiteId?: string }): Answer<{ token: string }> =>
  post('/MEMBER-CENTER/public/members/login_password/verify_code_token', code)

export const postLoginResetPassword = (password: NewLoginPassword): Answer =>
  post('/MEMBER-CENTER/public/members/login_password', password, {}, encrypted)

/** A code to the member's present number, before it is changed. */
export const postCodeByOldPhone = (pictureCaptcha?: string): Answer =>
  postVysSend(VysSendEvent.CenterBeforeChangeMobile, { pictureCaptcha })

/** Status 201: the answer is the token that the change of number asks for. */
export const postVerifyCodeOfOldPhone = (code: SmsCode): Answer<string> =>
  post('/MEMBER-CENTER/front/members/mine/mobile/verify_code_token', code)

/** A code to the number that the member changes to. */
export const postCodeByNewPhone = (mobile: string, pictureCaptcha?: string): Answer =>
  postVysSend(VysSendEvent.MobileBind, { mobile, pictureCaptcha })

export const putMobile = (mobile: NewMobile): Answer =>
  put('/MEMBER-CENTER/front/members/mine/mobile', mobile, undefined, { ignoreNetworkError: true })

/** A code for closing the account. */
export const putLogoff = (pictureCaptcha?: string): Answer =>
  postVysSend(VysSendEvent.MemberLogoffValidation, { pictureCaptcha })

/** Closes the account for good. */
export const postLogOff = (confirmation: { mobile: string; smsVerifyCode: string }): Answer =>
  post('/MEMBER-CENTER/front/members/mine/log_off', confirmation)

/** A code for setting a payment password. */
export const putPayPassword = (pictureCaptcha?: string): Answer =>
  postVysSend(VysSendEvent.CenterBeforeChangePayPassword, { pictureCaptcha })

/** Status 201: the member may set a payment password. */
export const postVerifyCodeToken = (code: SmsCode): Answer =>
  post('/MEMBER-CENTER/front/members/mine/verify_code_token', code)

/** Sets the password of what the payment mode pays with. */
export const postPayPassword = (
  password: { password: string; mobile?: string },
  paymentMode: PaymentMode,
): Answer => {
  if (paymentMode === PaymentMode.BalanceCard)
    return put('/MEMBER-CENTER/front/store_value_card/pay_password', password, {}, encrypted)
  if (paymentMode === PaymentMode.PointDiscount)
    return put('/MEMBER-CENTER/front/point_accounts/pay_password', password, {}, encrypted)
  return post('/MEMBER-CENTER/front/members/v1/mine/pay_password', password, {}, encrypted)
}

export const validPayPasswordExist = (
  paymentMode: PaymentMode,
): Answer<{ existPayPassword: boolean } | null> =>
  get('/MEMBER-CENTER/front/members/mine/pay_password/exist', { paymentMode })

/** The answer is the token that goes with the payment. */
export const validPayPassword = (password: string, paymentMode: PaymentMode): Answer<string> =>
  post('/MEMBER-CENTER/front/members/mine/pay_password/valid', { password, paymentMode }, {}, encrypted)
