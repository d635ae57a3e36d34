import { Text, View } from 'react-native'

import { createLook } from '@/components/look'

import { Arrow } from '../Arrow'
import { Control } from '../Control'
import { useRowLook } from '../rowLook'

interface Props {
  label: string
  value?: string | null
  /** Stands, in grey, where there is no value. */
  defaultValue?: string
  /** Without it there is no arrow either. */
  onClick?: () => void
}

/** A row that names a choice, and opens it. */
export function MyCheckoutClickBar({ label, value, defaultValue = '无可用', onClick }: Props) {
  const rows = useRowLook()
  const look = useLook()
  return (
    <Control disabled={!onClick} style={rows.row} onPress={() => onClick?.()}>
      <Text style={rows.label}>{label}</Text>
      <View style={rows.tappedSide}>
        <Text numberOfLines={1} style={[rows.value, look.value, !value && rows.muted]}>
          {value || defaultValue}
        </Text>
        {onClick && <Arrow />}
      </View>
    </Control>
  )
}

const useLook = createLook({ value: { maxWidth: 400 } })
