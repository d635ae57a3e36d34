import { Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

const steps = ['发起砍价', '邀请好友帮砍', '低价带走']

/** For whom there is no progress to show yet. */
export function HowItWorks() {
  const look = useLook()
  const { accent: color } = useThemeTones()
  return (
    <View style={look.steps}>
      {steps.map((step, index) => (
        <View key={step} style={look.step}>
          <Text style={[look.number, { color, backgroundColor: hexToRgba(color, 0.1) }]}>{index + 1}</Text>
          <Text style={look.label}>{step}</Text>
        </View>
      ))}
    </View>
  )
}

const useLook = createLook(
  {
    steps: { flexDirection: 'row', paddingVertical: 36, paddingHorizontal: 16, backgroundColor: '#fff' },
    step: { flex: 1, alignItems: 'center', gap: 16 },
    number: {
      width: 56,
      overflow: 'hidden',
      borderRadius: 28,
      fontSize: 28,
      lineHeight: 56,
      fontWeight: 700,
      textAlign: 'center',
    },
    label: { fontSize: 26, color: '#333' },
  },
  { steps: { backgroundColor: 'transparent' } },
)
