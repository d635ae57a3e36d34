import { View } from 'react-native'

import { createLook } from '@/components/look'

/** Grey shapes where the address, the goods and the amounts are going to stand. */
export function MyCheckoutSkeleton() {
  const look = useLook()
  const lines = (
    <View style={look.lines}>
      <View style={look.line} />
      <View style={[look.line, look.short]} />
    </View>
  )
  const goods = (
    <View style={look.block}>
      <View style={look.picture} />
      {lines}
    </View>
  )
  return (
    <View role="progressbar" aria-label="加载中" style={look.page}>
      <View style={look.block}>{lines}</View>
      <View style={look.gap} />
      {goods}
      {goods}
      <View style={look.gap} />
      <View style={look.block}>{lines}</View>
      <View style={look.block}>{lines}</View>
    </View>
  )
}

const grey = { backgroundColor: '#f4f4f4' }

const useLook = createLook({
  page: { flex: 1, overflow: 'hidden', backgroundColor: '#fff' },
  block: { padding: 32, flexDirection: 'row', gap: 24 },
  lines: { flex: 1, gap: 24 },
  line: { height: 36, ...grey },
  short: { width: '55%' },
  picture: { width: 200, height: 200, ...grey },
  gap: { height: 24, ...grey },
})
