import { useAction } from '@/components/hooks/useAction'
import { showDialog } from '@/platform/overlays/dialog'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { postCashierDeskVerificationCode, validPaymentMessageCode } from '@/services/payment/payment'
import type { PaymentModeConfig } from '@/services/payment/paymentAuthorization'

import { SmsCodeForm } from './SmsCodeForm'
import { useMaskedMobile } from './useMaskedMobile'
import { useSmsSender } from './useSmsSender'

interface Props {
  smsPaymentModes: PaymentModeConfig[]
  subsiteId: string
  onPayTokenChange: (token: string) => void
}

export function PaySmsVerification({ smsPaymentModes, subsiteId, onPayTokenChange }: Props) {
  const mobile = useMaskedMobile()
  const sender = useSmsSender(
    () => postCashierDeskVerificationCode(subsiteId),
    async () => {
      const content = `我们将发送验证码短信到下面的号码:${mobile}`
      return (await showDialog({ title: '提示', content, cancelText: '拒绝' })).confirm
    },
  )
  const validate = useAction(async (code: string) => {
    const { data } = await showLoadingWhile({ title: '正在验证', mask: true }, () =>
      validPaymentMessageCode(code),
    )
    onPayTokenChange(data)
  })
  const names = smsPaymentModes.map(({ name }) => name).join('、')
  return (
    <SmsCodeForm
      reason={`您使用了${names}，需要输入短信验证码保障资产安全`}
      mobile={mobile}
      sender={sender}
      onConfirm={validate.run}
    />
  )
}
