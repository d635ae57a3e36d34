import type { ReactNode } from 'react'
import { TextInput, type TextInputProps, View } from 'react-native'

import { createLook } from '../look'

interface Props extends TextInputProps {
  /** What a screen reader calls the field. */
  label: string
  /** Stands at the end of the row. */
  children?: ReactNode
}

/** A line to type in. */
export function Field({ label, children, ...input }: Props) {
  const look = useLook()
  return (
    <View style={look.row}>
      <TextInput aria-label={label} placeholderTextColor="#999" style={look.input} {...input} />
      {children}
    </View>
  )
}

const useLook = createLook({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 120,
    borderBottomWidth: 1,
    borderColor: '#e3e3e3',
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontSize: 32,
    color: '#111',
  },
})
