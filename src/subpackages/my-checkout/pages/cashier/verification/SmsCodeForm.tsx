import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { useDeadline } from '@/components/hooks/useDeadline'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { Field } from '@/components/inputs/Field'
import { createLook } from '@/components/look'

import { WideButton } from '../WideButton'
import { isLocked, type SmsSender } from './useSmsSender'

function SendButton({ lockedUntil, send }: SmsSender) {
  const look = useLook()
  const touchArea = useTouchArea()
  const left = useDeadline(lockedUntil)
  const seconds = isLocked(left) ? Math.min(left / 1000, 60) : 0
  const { primary: color } = useThemeTones()
  const resting = lockedUntil ? '重新发送' : '获取验证码'
  return (
    <Pressable
      role="button"
      {...touchArea}
      disabled={seconds > 0}
      style={[look.send, { borderColor: color }, seconds > 0 && look.locked]}
      onPress={() => send()}
    >
      <Text style={[look.sendLabel, { color }]}>{seconds > 0 ? `已发送${seconds}秒` : resting}</Text>
    </Pressable>
  )
}

interface Props {
  /** Why the code is asked for. */
  reason?: string
  mobile: string
  sender: SmsSender
  onConfirm: (code: string) => void
}

/** Takes the code of an SMS. What was typed stays, whatever becomes of the confirmation. */
export function SmsCodeForm({ reason, mobile, sender, onConfirm }: Props) {
  const look = useLook()
  const [code, setCode] = useState('')
  return (
    <>
      <View style={look.form}>
        {!!reason && <Text style={look.reason}>{reason}</Text>}
        <Text style={look.mobile}>验证码发送至 手机号{mobile}</Text>
        <Field
          label="短信验证码"
          placeholder="请输入短信验证码"
          inputMode="numeric"
          autoComplete="one-time-code"
          maxLength={6}
          value={code}
          onChangeText={setCode}
        >
          <SendButton {...sender} />
        </Field>
      </View>
      <WideButton disabled={!code} onPress={() => onConfirm(code)}>
        确认
      </WideButton>
    </>
  )
}

const useLook = createLook({
  form: { paddingHorizontal: 32, paddingTop: 16, paddingBottom: 64 },
  reason: { marginBottom: 16, fontSize: 28, color: '#111' },
  mobile: { marginBottom: 16, fontSize: 26, color: '#888' },
  send: { minWidth: 184, paddingHorizontal: 20, paddingVertical: 12, borderWidth: 2, borderRadius: 40 },
  locked: { opacity: 0.6 },
  sendLabel: { fontSize: 26, textAlign: 'center' },
})
