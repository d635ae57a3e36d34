import type { FieldInputProps } from '../field'
import { IDENTITY, toDisplay, withoutBlanks } from '../identityNumber'
import { FieldInputText } from './FieldInputText'

/** Whether something was typed or deleted before the end. */
function isInnerChange(before: string, after: string) {
  const [shorter = '', longer = ''] = [before, after].sort((one, other) => one.length - other.length)
  const same = Array.from(shorter).findIndex((character, index) => character !== longer[index])
  return same >= 0 && longer.endsWith(shorter.slice(same))
}

/** The number of a document. That of an identity card stands in groups, as on the card. */
export function FieldInputIdCard(input: FieldInputProps) {
  const { data, onChange } = input
  return (
    <FieldInputText
      {...input}
      onChange={(field, value, notice) => {
        const typed = value as string
        const number = withoutBlanks(typed)
        // A text that is not the typed one puts the cursor at its end. So whoever corrects a digit gets the groups later.
        const isAtWork = notice.trigger === 'onChange' && isInnerChange(data.idCard ?? '', typed)
        const shown = isAtWork ? typed : toDisplay(number)
        onChange?.(field, data.idType === IDENTITY ? shown : number, notice)
      }}
    />
  )
}
