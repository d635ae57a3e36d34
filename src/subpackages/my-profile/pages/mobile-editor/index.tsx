import { useState } from 'react'
import { Keyboard, Text } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { isMobile, MobileField } from '@/features/member/verification/MobileField'
import { SmsCodeButton } from '@/features/member/verification/SmsCodeButton'
import { SmsCodeField } from '@/features/member/verification/SmsCodeField'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { navigateBack } from '@/platform/navigation/router'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { captureException } from '@/services/errorReporter'
import { type NewMobile, postCodeByNewPhone, putMobile } from '@/services/member/accountSecurity'
import { saveMember } from '@/session/member/member'
import { initProfile, saveProfile } from '@/session/member/profile'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { dispatch, getState } from '@/store/store'

import { CheckFirst } from '../../CheckFirst'
import { useFormLook } from '../../formLook'
import type { NumberProof } from '../../proofs'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/my-profile/pages/mobile-editor/index': { mobile: string; from?: string }
  }
}

function rememberMobile(mobile: string) {
  const { member, profile } = getState()
  if (member.entity) dispatch(saveMember({ ...member.entity, mobile }))
  if (profile.entity) dispatch(saveProfile({ ...profile.entity, mobile }))
}

const getKnownMobile = () => getState().profile.entity?.mobile

/** A failure may mean that the answer got lost, now or at an earlier try. The profile tells whether the number is new. */
async function changeMobile(change: NewMobile) {
  const present = getKnownMobile()
  try {
    await putMobile(change)
  } catch (error) {
    await dispatch(initProfile()).catch(captureException)
    if (change.mobile === present || change.mobile !== getKnownMobile()) throw error
  }
}

/** Only a code to the present number leads to a new one. */
function MobilePage() {
  const { record } = usePageInstance()
  const { mobile = '', from } = usePageQuery<'/subpackages/my-profile/pages/mobile-editor/index'>()
  const proof = record as NumberProof | undefined
  return proof ? (
    <MobileEditor current={mobile} token={proof.token} />
  ) : (
    <CheckFirst query={{ type: 'mobile', mobile, from }} />
  )
}

/** Puts another mobile number in place of the present one. */
function MobileEditor({ current, token }: { current: string; token: string }) {
  const form = useFormLook()
  const [mobile, setMobile] = useState('')
  const [code, setCode] = useState('')
  const isComplete = isMobile(mobile) && code.length === 6

  async function onGetCode(captcha: string) {
    try {
      await postCodeByNewPhone(mobile, captcha)
      return true
    } catch (error) {
      requestErrorHandler(error)
      return false
    }
  }

  const { run: onSave } = useAction(async () => {
    Keyboard.dismiss()
    if (!isComplete) return undefined
    await showLoadingWhile({ title: '保存中', mask: true }, () =>
      changeMobile({ mobile, smsVerifyCode: code, token }),
    )
    rememberMobile(mobile)
    // The check of the old number lies below.
    return () =>
      navigateBack({ delta: 2, success: () => showToast({ title: '手机号修改成功', duration: 2000 }) })
  })

  return (
    <ScrollArea contentContainerStyle={form.page}>
      <Text role="heading" style={form.title}>
        绑定新手机号
      </Text>
      <Text style={form.hint}>{`当前手机号：${current}`}</Text>
      <MobileField label="新手机号" placeholder="请输入新手机号" value={mobile} onChange={setMobile} />
      <SmsCodeField value={code} onChange={setCode} onSubmit={onSave}>
        <SmsCodeButton clickable={isMobile(mobile)} onCanSend={onGetCode} />
      </SmsCodeField>
      <ThemeButton disabled={!isComplete} style={form.button} lableStyle={form.label} onPress={onSave}>
        确定
      </ThemeButton>
    </ScrollArea>
  )
}

export default withBasicPage([Disabled.Share])(
  withBasicTheme({ page: { enableBackgroundImage: true }, support: false })(MobilePage),
)
