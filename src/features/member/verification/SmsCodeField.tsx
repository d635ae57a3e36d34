import type { ReactNode } from 'react'

import { Field } from '@/components/inputs/Field'

interface Props {
  value: string
  onChange: (code: string) => void
  /** The keyboard's own way to go on. */
  onSubmit: () => void
  /** What asks for a code. */
  children: ReactNode
}

/** A line for the six digits of a code by SMS, which phones fill in when it arrives. */
export function SmsCodeField({ value, onChange, onSubmit, children }: Props) {
  return (
    <Field
      label="短信验证码"
      placeholder="短信验证码"
      value={value}
      onChangeText={(text) => onChange(text.replace(/\D/g, '').slice(0, 6))}
      inputMode="numeric"
      autoComplete="one-time-code"
      onSubmitEditing={onSubmit}
    >
      {children}
    </Field>
  )
}
