import { useState } from 'react'

import { dateFormat, parseDate } from '@/common/pure/dates'
import { DatePickerView } from '@/components/pickers/DatePickerView'

import { DrawerUp } from '../DrawerUp'
import { chooseText, type FieldInputProps } from '../field'
import { ChoiceCell } from './ChoiceCell'
import { ConfirmBox } from './ConfirmBox'

const FIRST_DAY = new Date(1920, 0, 1)
/** From here, most members have the shortest way to their birthday. */
const USUAL_DAY = new Date(1990, 0, 1)

/** A day that has been, as "1990-05-21". */
export function FieldInputDate({ data, onChange, ...cell }: FieldInputProps) {
  const { field } = cell
  const day = data[field.name] as string | undefined

  const open = () =>
    DrawerUp.on(
      <PickDate
        defaultValue={day || field.defaultValue}
        onConfirm={(picked) => onChange?.(field, picked, { trigger: 'onChange' })}
      />,
      chooseText(field),
    )

  return <ChoiceCell {...cell} text={day} onOpen={open} />
}

function PickDate({ defaultValue, onConfirm }: { defaultValue?: string; onConfirm: (day: string) => void }) {
  const [today] = useState(() => new Date())
  const [picked, setPicked] = useState(() => {
    const given = defaultValue ? parseDate(defaultValue) : undefined
    return given && given >= FIRST_DAY && given <= today ? given : USUAL_DAY
  })
  return (
    <ConfirmBox onConfirm={() => onConfirm(dateFormat('YYYY-mm-dd', picked))}>
      <DatePickerView value={picked} start={FIRST_DAY} end={today} onChange={setPicked} />
    </ConfirmBox>
  )
}
