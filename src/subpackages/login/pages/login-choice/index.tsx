import { Image } from 'expo-image'
import { useState } from 'react'
import { Keyboard, Pressable, Text, View } from 'react-native'

import { requestErrorHandler } from '@/app/session/requestErrorHandler'
import { useStore } from '@/app/store/store'
import { getColorByTheme, getImageUrlByGlobal } from '@/app/store/theme'
import { PrivacyAgreementStyle } from '@/common/enums/setting'
import { LoginByPhoneCodeButton } from '@/components/LoginByPhoneCodeButton'
import { createLook } from '@/components/look'
import { PrivacyAgreementStylePopup } from '@/components/PrivacyAgreementStylePopup'
import { ThemeButton } from '@/components/ThemeButton'
import { Disabled } from '@/page-shell/disabled'
import { useSettingVisit } from '@/page-shell/useSettingVisit'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { appRouter } from '@/platform/appRouter'
import { showDialog } from '@/platform/dialog'
import { showToast } from '@/platform/toast'
import { postSms } from '@/services/sms'

import { ConsentRow } from './ConsentRow'
import { Field } from './Field'
import { useLogin } from './useLogin'

const digits = (text: string) => text.replace(/\D/g, '')

/** Phones fill in their number with the country's code before it. */
const toMobile = (text: string) =>
  digits(text)
    .replace(/^86(?=1\d{10})/, '')
    .slice(0, 11)

/** Where visitors log in with a code by SMS, with a password or with WeChat, and where new ones register. */
function LoginChoicePage() {
  const look = useLook()
  const { loginTip, privacyAgreementStyle } = useStore((state) => state.systemConfig.commonSetting) ?? {}
  const { logInWithCode, logInWithPassword, logInWithWechat } = useLogin()
  useSettingVisit('退出登录')

  const [mode, setMode] = useState<'code' | 'password'>('code')
  const [mobile, setMobile] = useState('')
  const [code, setCode] = useState('')
  const [password, setPassword] = useState('')
  const [clickForgetPassword, setClickForgetPassword] = useState(false)
  const [clauseChecked, setClauseChecked] = useState(false)
  /** What waits for the consent that the popup asks for. */
  const [afterConsent, setAfterConsent] = useState<{ run: () => unknown }>()

  const isCode = mode === 'code'
  const mobileValidated = /^1\d{10}$/.test(mobile)
  const secretValidated = isCode ? code.length === 6 : password !== ''
  const validated = mobileValidated && secretValidated
  const asksInPopup = privacyAgreementStyle === PrivacyAgreementStyle.Style2

  async function onCodeSend(captcha: string) {
    try {
      await postSms(mobile, captcha)
      showToast({ title: '验证码已发送' })
      return true
    } catch (error) {
      requestErrorHandler(error)
      return false
    }
  }

  async function withConsent(run: () => unknown) {
    Keyboard.dismiss()
    if (clauseChecked) return run()
    if (asksInPopup) return setAfterConsent({ run })
    const { confirm } = await showDialog({
      content: '登录前请阅读并同意《用户协议》和《隐私政策》',
      confirmText: '同意并登录',
      confirmColor: getColorByTheme('primary'),
    })
    if (!confirm) return
    setClauseChecked(true)
    run()
  }

  function onLoginClick() {
    if (!mobileValidated) showToast({ title: '请输入正确的手机号' })
    else if (!secretValidated) showToast({ title: isCode ? '请输入6位短信验证码' : '请输入密码' })
    else
      void withConsent(() =>
        isCode ? logInWithCode(mobile, code) : logInWithPassword(mobile, password, clickForgetPassword),
      )
  }

  function onForgetPasswordPress() {
    if (!mobileValidated) return showToast({ title: '请输入正确的手机号' })
    setClickForgetPassword(true)
    appRouter.navigateTo({
      url: `/subpackages/my-profile/pages/sms-verification/index?type=resetLoginPassword&mobile=${mobile}`,
    })
  }

  return (
    <View style={look.page}>
      <View>
        <Text role="heading" style={look.title}>
          {loginTip || (isCode ? '手机号登录/注册' : '账号密码登录')}
        </Text>
        <Field
          label="手机号"
          placeholder="输入手机号"
          value={mobile}
          onChangeText={(text) => setMobile(toMobile(text))}
          inputMode="tel"
          autoComplete="tel"
        >
          {mobile !== '' && (
            <Pressable role="button" aria-label="清空手机号" hitSlop={12} onPress={() => setMobile('')}>
              <Image source={getImageUrlByGlobal('icon_clear%402x.png')} style={look.clear} />
            </Pressable>
          )}
        </Field>
        {isCode ? (
          <Field
            label="短信验证码"
            placeholder="短信验证码"
            value={code}
            onChangeText={(text) => setCode(digits(text).slice(0, 6))}
            inputMode="numeric"
            autoComplete="one-time-code"
            onSubmitEditing={onLoginClick}
          >
            <LoginByPhoneCodeButton clickable={mobileValidated} count={60} onCanSend={onCodeSend} />
          </Field>
        ) : (
          <Field
            label="密码"
            placeholder="输入密码"
            value={password}
            onChangeText={setPassword}
            secureTextEntry
            autoComplete="current-password"
            onSubmitEditing={onLoginClick}
          >
            <Text role="link" style={look.forgotten} onPress={onForgetPasswordPress}>
              忘记密码
            </Text>
          </Field>
        )}
        <ThemeButton
          style={[look.button, !validated && look.dimmed]}
          lableStyle={look.buttonLabel}
          onPress={onLoginClick}
        >
          登录/注册
        </ThemeButton>
        {asksInPopup ? (
          <View style={look.noConsentRow} />
        ) : (
          <ConsentRow checked={clauseChecked} onChange={setClauseChecked} />
        )}
        <Text role="button" style={look.mode} onPress={() => setMode(isCode ? 'password' : 'code')}>
          {isCode ? '密码登录' : '验证码登录'}
        </Text>
      </View>
      <OtherWays onWechatLogin={() => withConsent(logInWithWechat)} />
      <PrivacyAgreementStylePopup
        isPopupOpened={afterConsent !== undefined}
        onClose={() => setAfterConsent(undefined)}
        onChangeChecked={() => {
          setClauseChecked(true)
          afterConsent?.run()
        }}
      />
    </View>
  )
}

function OtherWays({ onWechatLogin }: { onWechatLogin: () => void }) {
  const look = useLook()
  return (
    <View style={look.others}>
      <View style={look.othersTitle}>
        <View style={look.line} />
        <Text style={look.othersText}>更多登录方式</Text>
        <View style={look.line} />
      </View>
      <Pressable role="button" aria-label="微信登录" style={look.wechat} onPress={onWechatLogin}>
        <Image source={getImageUrlByGlobal('icon_wx.png')} style={look.wechatPicture} />
      </Pressable>
    </View>
  )
}

const useLook = createLook({
  page: { flexGrow: 1, width: 630, alignSelf: 'center', justifyContent: 'space-between' },
  title: { marginTop: 80, marginBottom: 60, fontSize: 48, lineHeight: 68, fontWeight: 'bold', color: '#000' },
  clear: { width: 36, height: 36 },
  forgotten: { paddingLeft: 24, fontSize: 28, lineHeight: 68, color: '#666' },
  button: { height: 96, marginTop: 80, borderRadius: 48 },
  buttonLabel: { fontSize: 32 },
  dimmed: { opacity: 0.5 },
  noConsentRow: { height: 96 },
  mode: { alignSelf: 'center', padding: 16, fontSize: 28, lineHeight: 40, color: '#999' },
  others: { alignItems: 'center', paddingTop: 40, paddingBottom: 80 },
  othersTitle: { flexDirection: 'row', alignItems: 'center' },
  line: { width: 60, height: 1, backgroundColor: '#d8d8d8' },
  othersText: { marginLeft: 20, marginRight: 20, fontSize: 24, color: '#999' },
  wechat: {
    width: 88,
    height: 88,
    marginTop: 32,
    borderRadius: 44,
    borderWidth: 1,
    borderColor: '#e3e3e3',
    alignItems: 'center',
    justifyContent: 'center',
  },
  wechatPicture: { width: 48, height: 48 },
})

export default withBasicPage([Disabled.PullDownRefresh, Disabled.ReachBottom, Disabled.Share])(
  withBasicTheme({ navigatorBar: {}, page: { enableBackgroundImage: true }, support: false })(
    LoginChoicePage,
  ),
)
