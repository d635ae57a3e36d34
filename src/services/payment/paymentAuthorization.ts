import type { IDCardTypeEnum } from '@/common/enums/member'
import type { PasswordType, PaymentMode } from '@/common/enums/payment'

import { type Answer, get, getList, type Id, post } from '../client'

export interface PaymentModeConfig {
  paymentMode: PaymentMode
  name: string | null
  paymentAuthorizationProtocolConfig?: {
    enabled: boolean | null
    /** The member must be known by real name. */
    enabledAuthorization?: boolean | null
    description?: string | null
    protocolArticleId?: Id | null
    protocolArticleName?: string | null
  } | null
  memberPaymentModeAuthorization?: { authorized: boolean | null; authenticated?: boolean | null } | null
  paymentPasswordConfig?: { enabled: boolean | null; passwordType?: PasswordType | null } | null
}

/** Who the member is by law. */
export interface Certification {
  name: string
  identificationNumber: string
  idCardType: IDCardTypeEnum
}

export const getPaymentModeConfigs = (paymentModes: PaymentMode[]): Answer<PaymentModeConfig[]> =>
  getList('/NUBRA-PAYMENT/front/payment_mode_configs', { paymentModes: paymentModes.join(',') })

export const getMemberCertification = (): Answer<
  { [Field in keyof Certification]?: Certification[Field] | null } | null
> => get('/NUBRA-MEMBER/front/members/certification')

export const postPaymentAuthorizationCertification = (certification: Certification): Answer =>
  post('/NUBRA-MEMBER/front/members/payment_authorization/certification', certification)

/** Sends the member the code with which `postPaymentMemberAuthorizationRecords` allows ways of paying. */
export const postPaymentMemberAuthorizationVerificationCode = (subsiteId: Id): Answer =>
  post('/NUBRA-PAYMENT/front/payment_member_authorization/verification_code', { subsiteId })

export const postPaymentMemberAuthorizationRecords = (authorization: {
  authorizedPaymentModes: PaymentMode[]
  verifyCode: string
}): Answer => post('/NUBRA-PAYMENT/front/v1/payment_member_authorization_records', authorization)
