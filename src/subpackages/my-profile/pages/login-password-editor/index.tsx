import { CustomNavBar } from '@/page-shell/CustomNavBar'
import { Disabled } from '@/page-shell/disabled'
import { useSettingVisit } from '@/page-shell/useSettingVisit'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { postLoginResetPassword } from '@/services/member/accountSecurity'

import { CheckFirst } from '../../CheckFirst'
import { leaveWithNewPassword } from '../../leaveWithNewPassword'
import { PasswordEntry } from '../../PasswordEntry'
import type { NumberProof } from '../../proofs'
import { tellRefusal } from '../../tellRefusal'
import { usePasswordEntry } from '../../usePasswordEntry'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/my-profile/pages/login-password-editor/index': {
      mobile: string
      type?: string
      from?: string
    }
  }
}

/** Only a code by SMS leads to a new login password. */
function LoginPasswordPage() {
  const { record } = usePageInstance()
  const { mobile, from, ...query } =
    usePageQuery<'/subpackages/my-profile/pages/login-password-editor/index'>()
  const proof = record as NumberProof | undefined
  if (proof) return <LoginPasswordEditor token={proof.token} />
  const type = query.type === 'loginPassword' ? query.type : 'resetLoginPassword'
  return <CheckFirst query={{ type, mobile, from }} />
}

/** Sets the password with which a member logs in. */
function LoginPasswordEditor({ token }: { token: string }) {
  const { mobile = '', type } = usePageQuery<'/subpackages/my-profile/pages/login-password-editor/index'>()
  const isNew = type === 'loginPassword'
  useSettingVisit('设置登录密码')

  const entry = usePasswordEntry({
    async save(password) {
      try {
        await postLoginResetPassword({ mobile, password, token })
        return leaveWithNewPassword
      } catch (error) {
        tellRefusal(error)
        return undefined
      }
    },
  })

  const firstTitle = isNew ? '创建登录密码' : '重置登录密码'
  return (
    <>
      <CustomNavBar title={isNew ? '设置登录密码' : '重置登录密码'} />
      <PasswordEntry
        entry={entry}
        title={entry.isRepeating ? '请再次输入密码' : firstTitle}
        hint="请输入您要设置的6位登录密码"
        autoComplete="new-password"
      />
    </>
  )
}

export default withBasicPage([Disabled.Share, Disabled.ShareTimeline])(
  withBasicTheme({ page: { enableBackgroundImage: true } })(LoginPasswordPage),
)
