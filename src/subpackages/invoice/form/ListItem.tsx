import type { ReactNode } from 'react'
import { Text, TextInput, type TextInputProps, View } from 'react-native'

import { createLook } from '@/components/look'

interface Props extends TextInputProps {
  label: string
  required?: boolean
  /** Follows the field. */
  icon?: ReactNode
  /** The field only looks like one, and takes no input. */
  fake?: boolean
  /** A thin line stands under the row. */
  ruled?: boolean
}

/** A row of a form: its label, and a field to type in. */
export function ListItem({ label, required, icon, fake, ruled, ...input }: Props) {
  const look = useLook()
  return (
    <View style={[look.row, ruled && look.ruled]}>
      <Text style={look.label}>
        {label}
        {required && <Text style={look.star}>*</Text>}
      </Text>
      {fake ? (
        <InvoiceInputFake value={input.value} placeholder={input.placeholder} />
      ) : (
        <TextInput
          aria-label={label}
          placeholderTextColor="#aaa"
          style={[look.text, look.input]}
          {...input}
        />
      )}
      {icon}
    </View>
  )
}

function InvoiceInputFake({ value, placeholder }: Pick<TextInputProps, 'value' | 'placeholder'>) {
  const look = useLook()
  return (
    <Text numberOfLines={1} style={[look.text, !value && look.placeholder]}>
      {value || placeholder}
    </Text>
  )
}

const useLook = createLook({
  row: { minHeight: 92, flexDirection: 'row', alignItems: 'center', gap: 12 },
  ruled: { borderBottomWidth: 1, borderColor: '#e3e3e3' },
  label: { width: 184, fontSize: 26, color: '#000' },
  star: { color: '#e02020' },
  text: { flex: 1, minWidth: 0, fontSize: 26, color: '#000' },
  input: { height: 88, padding: 0 },
  placeholder: { color: '#aaa' },
})
