import { StyleSheet, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { useAnnouncement } from '@/platform/overlays/announcement'

import type { Field, FieldInputProps } from './field'
import { fieldInputMap, findRealInput } from './fieldInputMap'
import { FieldRow } from './FieldRow'

type Shared = Pick<FieldInputProps, 'data'> & Partial<Omit<FieldInputProps, 'field'>>

interface Props extends Shared {
  fields: Field[]
  /** What is wrong, by the names of the fields. */
  messages?: Partial<Record<string, string>>
}

/** A form's rows, each with what is wrong under it. */
export function FieldInputs({ fields, messages, isExpandSelectionRange = false, ...shared }: Props) {
  const look = useLook()
  return fields.map((field, index) => {
    const labelsItself = isExpandSelectionRange && field.type !== 'text'
    const input = (
      <FieldInput
        {...shared}
        field={field}
        message={messages?.[field.name]}
        isExpandSelectionRange={labelsItself}
      />
    )
    return (
      <View key={field.name} style={index > 0 && look.rule}>
        {labelsItself ? input : <FieldRow field={field}>{input}</FieldRow>}
      </View>
    )
  })
}

function FieldInput({
  field,
  message,
  onFocus = () => {},
  isExpandSelectionRange = false,
  ...shared
}: Shared & { field: Field; message?: string }) {
  const look = useLook()
  useAnnouncement(message)
  const key = findRealInput(field)
  if (!key)
    return <Text style={look.missing}>{`匹配不到输入组件: ${field.declaration ?? ''}[${field.name}]`}</Text>
  const Input = fieldInputMap[key]
  return (
    <View>
      <Input {...shared} field={field} onFocus={onFocus} isExpandSelectionRange={isExpandSelectionRange} />
      {!!message && (
        <Text role="alert" accessibilityLiveRegion="polite" style={look.message}>
          {message}
        </Text>
      )}
      {field.readOnly && <View collapsable={false} style={StyleSheet.absoluteFill} />}
    </View>
  )
}

const useLook = createLook({
  rule: { borderTopWidth: 1, borderColor: '#edeeee' },
  message: { marginBottom: 16, fontSize: 24, lineHeight: 34, textAlign: 'right', color: '#ed2929' },
  missing: { paddingVertical: 34, fontSize: 24, textAlign: 'right', color: '#999' },
})
