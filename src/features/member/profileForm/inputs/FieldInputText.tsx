import { TextInput } from 'react-native'

import { createLook } from '@/components/look'

import type { FieldInputProps } from '../field'

export function FieldInputText({ field, data, onChange, onFocus }: FieldInputProps) {
  const look = useLook()
  const text = (data[field.name] as string | undefined) ?? ''
  return (
    <TextInput
      aria-label={field.label}
      placeholder={field.placeholder ?? `请输入${field.label}`}
      placeholderTextColor="#999"
      value={text}
      // The view over a read-only field stops taps, but neither a keyboard nor a screen reader.
      readOnly={field.readOnly}
      onChangeText={(typed) => onChange?.(field, typed, { trigger: 'onChange' })}
      onBlur={() => onChange?.(field, text, { trigger: 'onBlur' })}
      onFocus={() => onFocus(field)}
      autoComplete={field.name === 'name' ? 'name' : 'off'}
      returnKeyType="done"
      style={look.input}
    />
  )
}

const useLook = createLook({
  input: {
    width: '100%',
    height: 104,
    padding: 0,
    fontSize: 28,
    textAlign: 'right',
    color: '#000',
  },
})
