import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'

import { type Field, isRequired } from './field'

/** The name of a field, and beside it what it holds. */
export function FieldRow({ field, children }: { field: Field; children: ReactNode }) {
  const look = useLook()
  return (
    <View style={look.row}>
      <View style={look.head}>
        <Text aria-hidden style={[look.star, !isRequired(field) && look.unseen]}>
          *
        </Text>
        <Text numberOfLines={2} style={look.label}>
          {field.label}
        </Text>
      </View>
      <View style={look.value}>{children}</View>
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  head: { flexDirection: 'row', alignItems: 'center', width: 210, minHeight: 104 },
  star: { width: 20, fontSize: 28, color: '#ed2929' },
  unseen: { color: 'transparent' },
  label: { flex: 1, fontSize: 28, color: '#333' },
  value: { flex: 1 },
})
