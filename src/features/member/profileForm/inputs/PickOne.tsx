import { useState } from 'react'

import type { PickOption } from '@/components/pickers/PickColumn'
import { PickGroup } from '@/components/pickers/PickGroup'

import { ConfirmBox } from './ConfirmBox'

interface Props<Value> {
  label: string
  options: PickOption<Value>[]
  /** Without it, the wheel starts on the first option. */
  defaultValue?: Value
  /** Not told while there is nothing to choose from. */
  onConfirm: (value: Value) => void
}

/** One wheel in the drawer. */
export function PickOne<Value>({ label, options, defaultValue, onConfirm }: Props<Value>) {
  const [value, setValue] = useState(defaultValue ?? options[0]?.value)
  return (
    <ConfirmBox onConfirm={() => options.length > 0 && value !== undefined && onConfirm(value)}>
      <PickGroup optionsGroup={[{ value, options, label }]} onChange={([next]) => setValue(next)} />
    </ConfirmBox>
  )
}
