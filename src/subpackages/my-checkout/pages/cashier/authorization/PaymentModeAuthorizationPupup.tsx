import { useState } from 'react'
import { ScrollView, Text } from 'react-native'

import { IDCardTypeEnum } from '@/common/enums/member'
import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import {
  type Certification,
  getMemberCertification,
  type PaymentModeConfig,
  postPaymentAuthorizationCertification,
  postPaymentMemberAuthorizationRecords,
  postPaymentMemberAuthorizationVerificationCode,
} from '@/services/payment/paymentAuthorization'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import { SmsCodeForm } from '../verification/SmsCodeForm'
import { useMaskedMobile } from '../verification/useMaskedMobile'
import { useSmsSender } from '../verification/useSmsSender'
import { WideButton } from '../WideButton'
import { findCertificationFault, isPending } from './authorizationRules'
import { availableIdCardTypes, CertificationRows } from './CertificationRows'
import { ProtocolAgreement } from './ProtocolAgreement'

const loading = { title: '正在加载', mask: true }

/** What is on record of who the member is, with what has been typed over it. */
function useCertification(isNeeded: boolean) {
  const [typed, setTyped] = useState<Partial<Certification>>({})
  const { data: known } = useLoad(
    isNeeded && (async () => (await showLoadingWhile(loading, getMemberCertification)).data),
    [],
    requestErrorHandler,
  )
  const certification: Certification = {
    name: known?.name ?? '',
    identificationNumber: known?.identificationNumber ?? '',
    idCardType: (known?.identificationNumber && known.idCardType) || IDCardTypeEnum.Identity,
    ...typed,
  }
  const change = (part: Partial<Certification>) => setTyped((earlier) => ({ ...earlier, ...part }))
  return { certification, isOnRecord: !!known?.identificationNumber, change }
}

interface Props {
  visible: boolean
  paymentModeConfigs: PaymentModeConfig[]
  subsiteId: string
  onClose: (isAuthorized: boolean) => void
}

/** The member agrees to the modes' protocols, by real name where they want that, and confirms with a code. It serves one opening. */
export function PaymentModeAuthorizationPupup({ visible, paymentModeConfigs, subsiteId, onClose }: Props) {
  const look = useLook()
  const pendingConfigs = paymentModeConfigs.filter(isPending)
  const needAuthorization = pendingConfigs.some(
    (config) => config.paymentAuthorizationProtocolConfig?.enabledAuthorization,
  )
  const authenticated = paymentModeConfigs.some(
    (config) => config.memberPaymentModeAuthorization?.authenticated,
  )
  const { certification, isOnRecord, change } = useCertification(needAuthorization)
  const isCardOffered = availableIdCardTypes.includes(certification.idCardType)
  const [isSaved, setSaved] = useState(false)
  const [agree, setAgree] = useState(false)
  const [asksCode, setAsksCode] = useState(false)
  const mobile = useMaskedMobile()
  const sender = useSmsSender(() => postPaymentMemberAuthorizationVerificationCode(subsiteId))

  const confirm = useAction(async () => {
    if (!agree) return showToast({ title: '请先阅读并勾选协议' })
    if (needAuthorization && !authenticated && !isOnRecord) {
      const fault = findCertificationFault(certification)
      if (fault) return showToast({ title: fault })
      await showLoadingWhile(loading, () => postPaymentAuthorizationCertification(certification))
      setSaved(true)
    }
    setAsksCode(true)
    if (!sender.lockedUntil) await sender.send()
  })

  const finish = useAction(async (verifyCode: string) => {
    const authorizedPaymentModes = pendingConfigs.map(({ paymentMode }) => paymentMode)
    await showLoadingWhile(loading, () =>
      postPaymentMemberAuthorizationRecords({ authorizedPaymentModes, verifyCode }),
    )
    onClose(true)
  })

  const refuse = () => onClose(false)
  const stepBack = () => setAsksCode(false)
  return (
    <>
      <BottomSheet visible={visible} title="确认开通" enableThemeBackground onLeave={refuse}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={look.content}>
          <Text style={look.tip}>为了保障您的资金安全，先需要确认开通以下支付协议</Text>
          {needAuthorization && (
            <CertificationRows
              certification={certification}
              isLocked={isOnRecord || isSaved}
              onChange={change}
            />
          )}
          <ProtocolAgreement pendingConfigs={pendingConfigs} agree={agree} onChange={setAgree} />
        </ScrollView>
        <WideButton disabled={!isCardOffered} onPress={confirm.run}>
          同意开通
        </WideButton>
      </BottomSheet>
      <BottomSheet
        visible={visible && asksCode}
        title="输入短信验证码"
        enableThemeBackground
        onLeave={stepBack}
      >
        <SmsCodeForm mobile={mobile} sender={sender} onConfirm={finish.run} />
      </BottomSheet>
    </>
  )
}

const useLook = createLook({
  content: { paddingHorizontal: 32, paddingBottom: 16 },
  tip: { paddingVertical: 16, fontSize: 26, color: '#666' },
})
