import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { RowArrow } from '@/features/goods/RowArrow'

interface Props {
  label: string
  /** What has been chosen. */
  value?: string
  /** Takes the place of a choice. */
  children?: ReactNode
}

/** A row of an exchange form. */
export function ListItem({ label, value, children }: Props) {
  const look = useLook()
  return (
    <View style={look.row}>
      <Text style={look.text}>{label}</Text>
      {children ?? (
        <>
          <Text style={[look.text, look.value, !value && look.placeholder]}>{value || '请选择'}</Text>
          <RowArrow />
        </>
      )}
    </View>
  )
}

const useLook = createLook({
  row: {
    minHeight: 100,
    marginHorizontal: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    borderBottomWidth: 1,
    borderColor: '#e3e3e3',
  },
  text: { fontSize: 28, color: '#000' },
  value: { flex: 1, textAlign: 'right' },
  placeholder: { color: '#999' },
})
