import { Dictionary } from '../Dictionary'
import { DrawerUp } from '../DrawerUp'
import { chooseText, type FieldInputProps } from '../field'
import { ChoiceCell } from './ChoiceCell'
import { PickOne } from './PickOne'

/** One entry of a dictionary. A code that the dictionary lacks shows as it is. */
export function FieldInputDict({ data, onChange, ...cell }: FieldInputProps) {
  const { field } = cell
  const code = data[field.name] as string | undefined
  const { dicts } = Dictionary.getGroup(field.dict)

  const open = () =>
    DrawerUp.on(
      <PickOne
        label={field.label}
        options={dicts.map((entry) => ({ label: entry.name, value: entry.code }))}
        defaultValue={code || field.defaultValue}
        onConfirm={(picked) => onChange?.(field, picked, { trigger: 'onChange' })}
      />,
      chooseText(field),
    )

  return (
    <ChoiceCell {...cell} text={dicts.find((entry) => entry.code === code)?.name ?? code} onOpen={open} />
  )
}
