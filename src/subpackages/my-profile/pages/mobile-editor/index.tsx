import { useState } from 'react'
import { Keyboard, Text, View } from 'react-native'

import { saveMember } from '@/app/session/member'
import { saveProfile } from '@/app/session/profile'
import { requestErrorHandler } from '@/app/session/requestErrorHandler'
import { dispatch, getState } from '@/app/store/store'
import { isMobile, MobileField } from '@/components/MobileField'
import { SmsCodeButton } from '@/components/SmsCodeButton'
import { SmsCodeField } from '@/components/SmsCodeField'
import { ThemeButton } from '@/components/ThemeButton'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { showLoadingWhile } from '@/platform/loading'
import { usePageInstance } from '@/platform/PageHost'
import { navigateBack } from '@/platform/router'
import { showToast } from '@/platform/toast'
import { postCodeByNewPhone, putMobile } from '@/services/accountSecurity'

import { CheckFirst } from '../../CheckFirst'
import { useFormLook } from '../../formLook'
import type { NumberProof } from '../../proofs'

function rememberMobile(mobile: string) {
  const { member, profile } = getState()
  if (member.entity) dispatch(saveMember({ ...member.entity, mobile }))
  if (profile.entity) dispatch(saveProfile({ ...profile.entity, mobile }))
}

/** Only a code to the present number leads to a new one. */
function MobilePage() {
  const { params, record } = usePageInstance()
  const { mobile = '', from } = params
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

  async function onSave() {
    Keyboard.dismiss()
    if (!isComplete) return
    try {
      await showLoadingWhile({ title: '保存中', mask: true }, () =>
        putMobile({ mobile, smsVerifyCode: code, token }),
      )
      rememberMobile(mobile)
      // The check of the old number lies below.
      void navigateBack({ delta: 2, success: () => showToast({ title: '手机号修改成功', duration: 2000 }) })
    } catch (error) {
      requestErrorHandler(error)
    }
  }

  return (
    <View style={form.page}>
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
    </View>
  )
}

export default withBasicPage([Disabled.PullDownRefresh, Disabled.ReachBottom, Disabled.Share])(
  withBasicTheme({ navigatorBar: {}, page: { enableBackgroundImage: true }, support: false })(MobilePage),
)
