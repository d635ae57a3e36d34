import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

import { type AmountLine, type Breakdown, linesWorthShowing } from './amountLines'

/** What the amount in the row above is made of. */
export function AmountDetail({ breakdown }: { breakdown: Breakdown }) {
  const lines = linesWorthShowing(breakdown)
  return (
    lines.length > 0 && (
      <AmountBubble>
        {lines.map((line, index) => (
          <AmountRow key={index} {...line} />
        ))}
      </AmountBubble>
    )
  )
}

/** A box that points up at an amount. */
export function AmountBubble({ children }: { children: ReactNode }) {
  const look = useLook()
  return (
    <View>
      <ImagePlus src={getImageUrlByGlobal('icon-amount-triangle.png')} style={look.triangle} />
      <LinearGradient colors={['#F6F6F6', '#FFF']} style={look.box}>
        {children}
      </LinearGradient>
    </View>
  )
}

export function AmountRow({ label, value, spent, children }: AmountLine & { children?: ReactNode }) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  return (
    <View style={look.line}>
      <View style={look.top}>
        <Text style={look.label}>{label}</Text>
        <Text style={look.value}>{value}</Text>
        {children}
      </View>
      {spent && (
        <Text style={look.tip}>
          · 赠送的{spent.text}已被使用，需从退款中抵扣<Text style={{ color }}>-{spent.deduction}</Text>元
        </Text>
      )}
    </View>
  )
}

const useLook = createLook({
  triangle: { position: 'absolute', top: -12, right: 34, width: 24, height: 12 },
  box: { paddingHorizontal: 24, paddingVertical: 8, borderRadius: 8 },
  line: { gap: 4, paddingVertical: 12 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1, fontSize: 28, lineHeight: 44, color: '#000' },
  value: { fontSize: 28, lineHeight: 44, fontWeight: 500, color: '#000' },
  tip: { fontSize: 24, color: '#666' },
})
