import { Text, View } from 'react-native'

import { createLook } from '@/components/look'

export function BuyLimitTips({ tips }: { tips?: string[] | null }) {
  const look = useLook()
  if (!tips?.length) return null
  return (
    <View style={look.box}>
      {[...new Set(tips)].map((tip) => (
        <View key={tip} style={look.line}>
          <View style={look.dot} />
          <Text style={look.text}>{tip}</Text>
        </View>
      ))}
    </View>
  )
}

const useLook = createLook({
  box: {
    marginBottom: 16,
    paddingHorizontal: 20,
    paddingVertical: 14,
    borderRadius: 12,
    backgroundColor: '#fff8ef',
  },
  line: { flexDirection: 'row', gap: 12 },
  dot: { width: 8, height: 8, marginTop: 14, borderRadius: 4, backgroundColor: '#f9a434' },
  text: { flex: 1, fontSize: 24, lineHeight: 36, color: '#f9a434' },
})
