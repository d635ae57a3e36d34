import { PickGroup } from '@/components/pickers/PickGroup'

import type { FieldInput } from './field'
import { PickerField } from './PickerField'

export function ChoiceInput({ field, value, onChange }: FieldInput<string>) {
  const options = field.options ?? []
  return (
    <PickerField
      field={field}
      text={options.find((option) => option.value === value)?.label.toString()}
      start={value ?? options[0]?.value}
      onConfirm={(picked) => picked && onChange(picked)}
    >
      {(picked, pick) => (
        <PickGroup
          optionsGroup={[{ value: picked, options, label: field.label }]}
          onChange={([next]) => pick(next)}
        />
      )}
    </PickerField>
  )
}
