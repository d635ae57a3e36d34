import { Text, View } from 'react-native'

import { createLook } from '@/components/look'

interface Props {
  /** What the password is for. Without it there is nothing to show. */
  paymentModeName?: string
  /** From 1: the code by SMS, the password, and the password once more. */
  step: number
}

/** How far the member is on the way to a new payment password. */
export function PasswordSettingStep({ paymentModeName, step }: Props) {
  const look = useLook()
  if (!paymentModeName) return null
  return (
    <View style={look.row}>
      <Text numberOfLines={1} style={look.name}>{`${paymentModeName}设置支付密码`}</Text>
      <Text aria-label={`第${step}步，共3步`} style={look.step}>
        {step}
        <Text style={look.total}>/3</Text>
      </Text>
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 48 },
  name: { flexShrink: 1, fontSize: 28, lineHeight: 40, color: '#333' },
  step: { marginLeft: 24, fontSize: 32, lineHeight: 40, fontWeight: 'bold', color: '#000' },
  total: { fontSize: 28, fontWeight: 'normal', color: '#999' },
})
