import { TextInput as NativeTextInput, View } from 'react-native'

import { createLook } from '@/components/look'

import type { FieldInput } from './field'
import { FieldLabel } from './FieldLabel'

export function TextInput({ field, value = '', onChange, onBlur }: FieldInput<string>) {
  const look = useLook()
  return (
    <View style={look.row}>
      <FieldLabel {...field} />
      <NativeTextInput
        aria-label={field.label}
        placeholder={field.placeholder ?? `请输入${field.label}`}
        placeholderTextColor="#999"
        value={value}
        onChangeText={onChange}
        onBlur={onBlur}
        autoComplete={field.name === 'name' ? 'name' : 'off'}
        returnKeyType="done"
        style={look.input}
      />
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', height: 104 },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    fontSize: 28,
    textAlign: 'right',
    color: '#000',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
})
