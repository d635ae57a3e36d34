import type { Certification, PaymentModeConfig } from '@/services/payment/paymentAuthorization'

import { checkIdCard } from './checkIdCard'

/** The mode has a protocol to which the member has not yet agreed. */
export const isPending = (config: PaymentModeConfig) =>
  !!config.paymentAuthorizationProtocolConfig?.enabled && !config.memberPaymentModeAuthorization?.authorized

/** What is wrong with the real-name data, in words for the member. */
export function findCertificationFault({ name, identificationNumber }: Certification) {
  const weight = name.replace(/[\u4e00-\u9fa5]/g, '__').length
  if (!name) return '请输入姓名'
  if (name.length < 2 || weight > 40) return '姓名需要在2-20字符之间'
  if (!identificationNumber) return '请输入证件号码'
  return checkIdCard(identificationNumber) ? undefined : '证件号码格式错误'
}
