import type { ReactNode } from 'react'
import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { RowArrow } from '@/features/goods/RowArrow'

interface Props {
  title: string
  /** The side on which a line parts it from the next row. */
  line?: 'above' | 'below'
  onClick?: () => void
  /** The lines of its detail. */
  children?: ReactNode
}

/** A row of the product page that sums something up; a tap tells all of it. */
export function ProductsDetailList({ title, line, onClick, children }: Props) {
  const look = useLook()
  return (
    <Pressable role="button" style={look.ground} onPress={() => onClick?.()}>
      <View style={[look.row, line && look[line]]}>
        <Text style={look.title}>{title}</Text>
        <View style={look.detail}>{children}</View>
        <View style={look.end}>
          <RowArrow />
        </View>
      </View>
    </Pressable>
  )
}

/** One line of a row's detail; what does not fit is cut off, unless it `wraps`. */
export function DetailLine({ wraps, children }: { wraps?: boolean; children?: ReactNode }) {
  const look = useLook()
  return <View style={[look.line, wraps && look.wraps]}>{children}</View>
}

export function DetailText({ children }: { children?: string | null }) {
  const look = useLook()
  return (
    <Text numberOfLines={1} style={look.text}>
      {children}
    </Text>
  )
}

const useLook = createLook(
  {
    ground: { paddingHorizontal: 32, backgroundColor: '#fff' },
    row: { flexDirection: 'row', gap: 12, paddingVertical: 26 },
    above: { borderTopWidth: 1, borderColor: '#eee' },
    below: { borderBottomWidth: 1, borderColor: '#eee' },
    title: { minWidth: 80, fontSize: 26, lineHeight: 40, color: '#888' },
    detail: { flex: 1, gap: 16 },
    end: { height: 40, justifyContent: 'center' },
    line: { minHeight: 40, flexDirection: 'row', alignItems: 'center', columnGap: 16, overflow: 'hidden' },
    wraps: { flexWrap: 'wrap', rowGap: 8 },
    text: { flexShrink: 1, fontSize: 26, lineHeight: 40, color: '#222' },
  },
  { ground: { backgroundColor: 'transparent' } },
)
