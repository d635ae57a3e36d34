import type { FieldInputProps } from '../field'
import { IDENTITY, toDisplay, withoutBlanks } from '../identityNumber'
import { FieldInputText } from './FieldInputText'

/** The number of a document. That of an identity card stands in groups, as on the card. */
export function FieldInputIdCard(input: FieldInputProps) {
  const { data, onChange } = input
  return (
    <FieldInputText
      {...input}
      onChange={(field, typed, notice) => {
        const number = withoutBlanks(typed as string)
        onChange?.(field, data.idType === IDENTITY ? toDisplay(number) : number, notice)
      }}
    />
  )
}
