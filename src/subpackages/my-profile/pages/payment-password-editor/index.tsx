import { PasswordModifiablePaymentModeGroupType, PaymentMode } from '@/common/enums/payment'
import { validatePayPassword } from '@/common/pure/validators'
import { CustomNavBar } from '@/page-shell/CustomNavBar'
import { Disabled } from '@/page-shell/disabled'
import { useSettingVisit } from '@/page-shell/useSettingVisit'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showToast } from '@/platform/overlays/toast'
import { postPayPassword } from '@/services/member/accountSecurity'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { useStore } from '@/store/store'

import { CheckFirst } from '../../CheckFirst'
import { ChoosePassword } from '../../ChoosePassword'
import { leaveWithNewPassword } from '../../leaveWithNewPassword'
import { PasswordEntry } from '../../PasswordEntry'
import { PasswordSettingStep } from '../../PasswordSettingStep'
import type { SessionProof } from '../../proofs'
import { tellRefusal } from '../../tellRefusal'
import { usePasswordEntry } from '../../usePasswordEntry'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/my-profile/pages/payment-password-editor/index': {
      mobile?: string
      from?: string
      paymentMode?: string
      paymentModeName?: string
    }
  }
}

/** Only a code by SMS leads to a new payment password, and only in the session that has read it. */
function PaymentPasswordPage() {
  const { record, isOurs } = usePageInstance()
  const proof = record as SessionProof | undefined
  const userSession = useStore((state) => state.member.entity?.userSession)
  const { from, paymentMode, paymentModeName } =
    usePageQuery<'/subpackages/my-profile/pages/payment-password-editor/index'>()
  if (proof && proof.userSession === userSession) return <PaymentPasswordEditor />
  return isOurs ? <CheckFirst query={{ from, paymentMode, paymentModeName }} /> : <ChoosePassword />
}

function refusesPassword(password: string) {
  if (validatePayPassword(password)) return false
  showToast({ title: '密码不能是连续数字', duration: 3000 })
  return true
}

/** Sets the password of one payment mode, or of all that share the member's own. */
function PaymentPasswordEditor() {
  const { from, paymentMode, paymentModeName } =
    usePageQuery<'/subpackages/my-profile/pages/payment-password-editor/index'>()
  const modes = useStore((state) => state.profile.passwordModifiablePaymentModes)
  const isShared = paymentMode === PaymentMode.MemberPassword
  useSettingVisit('设置支付密码')

  const tellResult = (ifSuccessUserinfo: boolean) => {
    if (from === 'my-profile') Sensors.track(SensorsEvent.UsercenterPasswordClick, { ifSuccessUserinfo })
  }

  const entry = usePasswordEntry({
    refuses: refusesPassword,
    async save(password) {
      const sharing = (modes ?? []).filter(
        ({ groupType }) => groupType === PasswordModifiablePaymentModeGroupType.MemberPassword,
      )
      const targets = isShared ? sharing.map((mode) => mode.paymentMode) : [paymentMode as PaymentMode]
      if (!targets.length) return () => {}
      try {
        await Promise.all(targets.map((target) => postPayPassword({ password }, target)))
        tellResult(true)
        return leaveWithNewPassword
      } catch (error) {
        tellRefusal(error)
        tellResult(false)
        return undefined
      }
    },
  })

  const title = entry.isRepeating ? '请再次输入密码' : '设置支付密码'
  return (
    <>
      <CustomNavBar title={title} />
      <PasswordEntry entry={entry} title={title} hint="请输入您要设置的6位支付密码">
        <PasswordSettingStep step={entry.isRepeating ? 3 : 2} paymentModeName={paymentModeName} />
      </PasswordEntry>
    </>
  )
}

export default withBasicPage([Disabled.Share, Disabled.ShareTimeline])(
  withBasicTheme({ page: { enableBackgroundImage: true } })(PaymentPasswordPage),
)
