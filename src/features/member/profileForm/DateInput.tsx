import { dateFormat, parseDate } from '@/common/pure/dates'
import { DatePickerView } from '@/components/pickers/DatePickerView'

import type { FieldInput } from './field'
import { PickerField } from './PickerField'

const FIRST_DAY = new Date(1920, 0, 1)
/** From here, most members have the shortest way to their birthday. */
const USUAL_DAY = new Date(1990, 0, 1)

/** A day that has been, as "1990-05-21". */
export function DateInput({ field, value, onChange }: FieldInput<string>) {
  return (
    <PickerField
      field={field}
      text={value}
      start={value ? parseDate(value) : USUAL_DAY}
      onConfirm={(picked) => onChange(dateFormat('YYYY-mm-dd', picked))}
    >
      {(picked, pick) => <DatePickerView value={picked} start={FIRST_DAY} end={new Date()} onChange={pick} />}
    </PickerField>
  )
}
