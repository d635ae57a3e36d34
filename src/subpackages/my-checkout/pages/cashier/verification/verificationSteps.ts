import { PasswordType, type PaymentMode } from '@/common/enums/payment'
import type { PaymentModeConfig } from '@/services/payment/paymentAuthorization'

/** What the payment service gave for each mode's password or code. */
export type PayTokens = Partial<Record<PaymentMode, string>>

export interface VerificationStep {
  type: PasswordType
  /** The modes that its token is for. */
  configs: [PaymentModeConfig, ...PaymentModeConfig[]]
}

/** One code serves all modes that want one, and comes first. Then each password has a step of its own. */
export function getNextStep(configs: PaymentModeConfig[], tokens: PayTokens): VerificationStep | undefined {
  const wanting = (type: PasswordType) =>
    configs.filter(
      ({ paymentMode, paymentPasswordConfig: config }) =>
        config?.enabled && config.passwordType === type && !(paymentMode in tokens),
    )
  const [bySms, ...othersBySms] = wanting(PasswordType.Sms)
  if (bySms) return { type: PasswordType.Sms, configs: [bySms, ...othersBySms] }
  const [byPassword] = wanting(PasswordType.Password)
  return byPassword && { type: PasswordType.Password, configs: [byPassword] }
}
