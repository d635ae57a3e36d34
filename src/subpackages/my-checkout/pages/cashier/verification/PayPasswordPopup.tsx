import { useRef, useState } from 'react'

import { PasswordType } from '@/common/enums/payment'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { showDialog } from '@/platform/overlays/dialog'
import type { PaymentModeConfig } from '@/services/payment/paymentAuthorization'

import { PayPassword, useFirstUseCheck } from './PayPassword'
import { PaySmsVerification } from './PaySmsVerification'
import { getNextStep, type PayTokens } from './verificationSteps'

interface Props {
  showPayPasswordPopup: boolean
  paymentModeConfigs: PaymentModeConfig[]
  subsiteId: string
  onSuccess: (payTokens: PayTokens) => void
  onClosePayPasswordPopup: () => void
}

/** Asks for the code and the passwords that the modes want, one after the other. It serves one opening. */
export function PayPasswordPopup({
  showPayPasswordPopup,
  paymentModeConfigs,
  subsiteId,
  onSuccess,
  onClosePayPasswordPopup,
}: Props) {
  const [step, setStep] = useState(() => getNextStep(paymentModeConfigs, {}))
  const payTokens = useRef<PayTokens>({})
  const leaving = useRef<Promise<void>>(undefined)
  const isOver = useRef(false)
  const passwordConfig = step?.type === PasswordType.Password ? step.configs[0] : undefined
  useFirstUseCheck(showPayPasswordPopup ? passwordConfig : undefined)

  async function onPayTokenChange(token: string) {
    // Nothing is paid behind the question whether the member wants to leave.
    await leaving.current
    if (isOver.current || !step) return
    for (const { paymentMode } of step.configs) payTokens.current[paymentMode] = token
    const next = getNextStep(paymentModeConfigs, payTokens.current)
    if (next) return setStep(next)
    isOver.current = true
    onSuccess(payTokens.current)
  }

  async function askToLeave() {
    const { cancel } = await showDialog({
      content: '您确定要退出吗？',
      confirmText: '继续支付',
      cancelText: '退出',
      cancelColor: '#666',
    })
    leaving.current = undefined
    if (!cancel) return
    isOver.current = true
    onClosePayPasswordPopup()
  }

  function leave() {
    leaving.current ??= askToLeave()
  }

  return (
    <BottomSheet
      visible={showPayPasswordPopup}
      title={passwordConfig ? `${passwordConfig.name ?? '支付'}密码` : '输入短信验证码'}
      enableThemeBackground
      onLeave={leave}
    >
      {passwordConfig && (
        <PayPassword
          key={passwordConfig.paymentMode}
          paymentModeConfig={passwordConfig}
          onPayTokenChange={onPayTokenChange}
        />
      )}
      {step?.type === PasswordType.Sms && (
        <PaySmsVerification
          smsPaymentModes={step.configs}
          subsiteId={subsiteId}
          onPayTokenChange={onPayTokenChange}
        />
      )}
    </BottomSheet>
  )
}
