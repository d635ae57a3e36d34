import { Children, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { scaled, useWindow } from '@/platform/window'

interface Props {
  count: number
  /** Design pixels between the columns, and between the rows. */
  gap?: number
  children: ReactNode
}

/** Rows in which each child has a column of the same width. */
export function Columns({ count, gap = 0, children }: Props) {
  const { width } = useWindow()
  const cells = Children.toArray(children)
  const rows = Array.from({ length: Math.ceil(cells.length / count) }, (_, row) =>
    Array.from({ length: count }, (_, column) => cells[row * count + column]),
  )
  const apart = { gap: scaled(gap, width) }
  return (
    <View style={apart}>
      {rows.map((row, index) => (
        <View key={index} style={[styles.row, apart]}>
          {row.map((cell, column) => (
            <View key={column} style={styles.cell}>
              {cell}
            </View>
          ))}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1, minWidth: 0 },
})
