import { Text } from 'react-native'

import { createLook } from '@/components/look'

import type { Field } from './field'

/** The name of a field, at the start of its row. */
export function FieldLabel({ label, required }: Field) {
  const look = useLook()
  return (
    <>
      <Text style={look.star}>{required && '*'}</Text>
      <Text style={look.label}>{label}</Text>
    </>
  )
}

const useLook = createLook({
  star: { width: 20, fontSize: 28, color: '#ed2929' },
  label: { width: 160, fontSize: 28, color: '#333' },
})
