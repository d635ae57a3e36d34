import { Text, View } from 'react-native'

import { useCountdown } from '@/components/hooks/useCountdown'
import { createLook } from '@/components/look'
import { getColorByTheme } from '@/store/theme'

import { VysVerifyPopUp } from './VysVerifyPopUp'

export interface SmsCodeButtonProps {
  /** The number can get a code. */
  clickable?: boolean
  /** Seconds until the next code can be asked for. */
  count?: number
  /** What the button says once that time is over. */
  againLabel?: string
  /** Sends the code, and resolves whether it is on its way. */
  onCanSend: (captcha: string) => Promise<boolean>
}

/** Sends a code by SMS, and then none for a while. */
export function SmsCodeButton({
  clickable = true,
  count = 60,
  againLabel = '重新发送',
  onCanSend,
}: SmsCodeButtonProps) {
  const look = useLook()
  const { left, start } = useCountdown(count)
  const canAsk = clickable && !left

  async function getCode(captcha: string) {
    if (canAsk && (await onCanSend(captcha))) start()
  }

  const primary = canAsk && getColorByTheme('primary')
  const idleLabel = left === 0 ? againLabel : '获取验证码'
  return (
    <VysVerifyPopUp disabledStatus={!canAsk} onClick={getCode}>
      <View style={[look.button, primary && { borderColor: primary }]}>
        <Text style={[look.label, primary && { color: primary }]}>
          {left ? `已发送${left}秒` : idleLabel}
        </Text>
      </View>
    </VysVerifyPopUp>
  )
}

const useLook = createLook({
  button: {
    width: 210,
    height: 68,
    borderRadius: 34,
    borderWidth: 2,
    borderColor: '#e3e3e3',
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: 26, color: '#999' },
})
