import { Children, type ReactNode } from 'react'
import { type StyleProp, Text, type TextStyle, View } from 'react-native'

import { createLook } from '../look'

interface Props {
  label: string
  /** At the right edge, as in a bill. Else the values of several rows begin below each other. */
  isBill?: boolean
  /** How many lines the value may take. */
  lines?: number
  valueStyle?: StyleProp<TextStyle>
  /** Stands before the value. */
  tag?: ReactNode
  /** A small control after the value. */
  control?: ReactNode
  /** The value. Without anything to show there is no row. */
  children?: ReactNode
}

/**
 * A label and its value, on one baseline.
 *
 *     <Fact label="订单编号">{order.number}</Fact>
 */
export function Fact({ label, isBill = false, lines, valueStyle, tag, control, children }: Props) {
  const look = useLook()
  const hasValue = Children.toArray(children).some((child) => child !== '')
  if (!hasValue && !tag && !control) return null
  return (
    <View style={look.row}>
      <Text style={[look.label, !isBill && look.column]}>{label}</Text>
      {tag}
      <Text numberOfLines={lines} style={[look.value, isBill ? look.right : look.left, valueStyle]}>
        {children}
      </Text>
      {control && <View style={look.control}>{control}</View>}
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 16 },
  label: { flexShrink: 0, fontSize: 26, lineHeight: 38, color: '#666' },
  column: { minWidth: 120 },
  value: { fontSize: 26, lineHeight: 38, color: '#000' },
  left: { flex: 1 },
  // A text of several lines begins each of them at the same place.
  right: { flexShrink: 1, marginLeft: 'auto' },
  // It stands in the middle of the text, and makes the row no taller.
  control: { alignSelf: 'center', marginVertical: -12 },
})
