import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'

import { ChoiceInput } from './ChoiceInput'
import { DateInput } from './DateInput'
import type { Field, FieldInput } from './field'
import { NickNameInput } from './NickNameInput'
import { RegionInput } from './RegionInput'
import { SubsiteInput } from './SubsiteInput'
import { TextInput } from './TextInput'

const inputs: Record<Field['type'], (input: FieldInput<never>) => ReactNode> = {
  text: TextInput,
  nickName: NickNameInput,
  choice: ChoiceInput,
  date: DateInput,
  subsite: SubsiteInput,
  region: RegionInput,
}

interface Props {
  fields: Field[]
  /** The values, by the names of the fields. */
  data: Record<string, unknown>
  onChange: (field: Field, value: unknown) => void
  /** The member has gone on from a field that is typed. */
  onBlur: (field: Field) => void
  /** What is wrong, by the names of the fields. */
  messages: Record<string, string | undefined>
}

/** A form's rows, each with what is wrong under it. */
export function FieldInputs({ fields, data, onChange, onBlur, messages }: Props) {
  const look = useLook()
  return fields.map((field) => {
    const Input = inputs[field.type]
    const message = messages[field.name]
    return (
      <View key={field.name} style={look.field}>
        <Input
          field={field}
          value={data[field.name] as never}
          onChange={(value) => onChange(field, value)}
          onBlur={() => onBlur(field)}
        />
        {!!message && (
          <Text role="alert" style={look.message}>
            {message}
          </Text>
        )}
      </View>
    )
  })
}

const useLook = createLook({
  field: { borderBottomWidth: 1, borderColor: '#edeeee' },
  message: { marginBottom: 16, fontSize: 24, lineHeight: 34, textAlign: 'right', color: '#ed2929' },
})
