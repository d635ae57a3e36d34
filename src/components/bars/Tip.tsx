import { type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'

import { createLook } from '../look'

interface Props {
  num?: number
  style?: StyleProp<ViewStyle>
}

/** How many messages are unread. It stands beside a text and takes no room in its line. */
export function Tip({ num = 0, style }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  if (num <= 0) return null
  const text = num > 99 ? '...' : String(num)
  return (
    <View style={[look.tip, style]}>
      <View style={[look.pill, { width: text.length === 1 ? 16 : 20, backgroundColor: primary }]}>
        <Text numberOfLines={1} allowFontScaling={false} style={look.text} aria-label={`${num}条未读`}>
          {text}
        </Text>
      </View>
    </View>
  )
}

const useLook = createLook({
  tip: { width: 0, overflow: 'visible' },
  pill: { alignItems: 'center', justifyContent: 'center', height: 28, borderRadius: 14 },
  text: { fontSize: 18, fontWeight: 500, color: '#fff' },
})
