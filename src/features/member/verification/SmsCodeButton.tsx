import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react'
import { Text, View } from 'react-native'

import { sleep } from '@/common/pure/promises'
import { useAction } from '@/components/hooks/useAction'
import { useCountdown } from '@/components/hooks/useCountdown'
import { useButtonStyle, useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

import { VysVerifyPopUp } from './VysVerifyPopUp'

export interface SmsCodeButtonProps {
  /** The number can get a code. */
  clickable?: boolean
  /** Seconds until the next code can be asked for. */
  count?: number
  /** What the button says once that time is over. */
  againLabel?: string
  /** Sends the code, and resolves whether it is on its way. The member is told of a failure. */
  onCanSend: (captcha: string) => Promise<boolean>
  /** `reset` ends a count-down: a code can be asked for again. */
  ref?: Ref<{ reset: () => void }>
}

/** Sends a code by SMS, and then none for a while. */
export function SmsCodeButton({
  clickable = true,
  count = 60,
  againLabel = '重新发送',
  onCanSend,
  ref,
}: SmsCodeButtonProps) {
  const look = useLook()
  const { primary } = useThemeTones()
  const { left, start, reset } = useCountdown(count)
  useImperativeHandle(ref, () => ({ reset }))
  const onNewCount = useEffectEvent(reset)
  useEffect(() => onNewCount(), [count])
  const canAsk = clickable && !left

  const getCode = useAction(async (captcha: string) => {
    if (!canAsk || !(await onCanSend(captcha))) return
    start()
    // The count-down bars a second code from its first second on.
    await sleep(1000)
  })

  const isReady = canAsk && !getCode.running
  // A mall that has chosen no look has no button styles.
  const { color = isReady ? primary : undefined, ...shape } = useButtonStyle('text', !isReady)
  const tint = color === undefined ? undefined : String(color)
  const idleLabel = left === 0 ? againLabel : '获取验证码'
  return (
    <VysVerifyPopUp disabledStatus={!clickable} isCounting={!!left} onClick={getCode.run}>
      <View style={[look.button, !!tint && { borderColor: tint }, shape]}>
        <Text style={[look.label, !!tint && { color: tint }]}>{left ? `已发送${left}秒` : idleLabel}</Text>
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
