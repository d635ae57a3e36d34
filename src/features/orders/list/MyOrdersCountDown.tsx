import { type StyleProp, Text, type TextStyle } from 'react-native'

import { calcRemainingTime } from '@/common/pure/durations'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useThemeTones } from '@/components/hooks/useThemeTones'

/** How long an unpaid order stays open. */
export function MyOrdersCountDown({ payBy, style }: { payBy?: number; style?: StyleProp<TextStyle> }) {
  const { primary: color } = useThemeTones()
  const left = useDeadline(payBy)
  if (!left) return null
  const { day, hour, minute, second } = calcRemainingTime(left)
  return (
    <Text style={style}>
      将于
      <Text style={{ color }}>{`${day === '0' ? '' : `${day}天`}${hour}小时${minute}分钟${second}秒`}</Text>
      后自动取消
    </Text>
  )
}
