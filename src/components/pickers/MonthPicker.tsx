import { type ReactNode, useState } from 'react'
import { Pressable } from 'react-native'

import { DatePickerView } from './DatePickerView'
import { PickerSheet } from './PickerSheet'

interface Props {
  value: Date
  start?: Date
  end?: Date
  disabled?: boolean
  onChange: (date: Date) => void
  /** What a tap opens the sheet from. */
  children: ReactNode
}

/** Lets the member choose a month from a sheet. */
export function MonthPicker({ value, start, end, disabled, onChange, children }: Props) {
  const [isOpen, setOpen] = useState(false)
  const [picked, setPicked] = useState(value)
  const close = () => setOpen(false)

  function open() {
    // The calendar can be turned past its bounds, and the wheels then stand at the nearest month.
    setPicked(start && value < start ? start : end && value > end ? end : value)
    setOpen(true)
  }

  function confirm() {
    close()
    onChange(picked)
  }

  return (
    <>
      <Pressable role="button" disabled={disabled} onPress={open}>
        {children}
      </Pressable>
      <PickerSheet title="选择月份" visible={isOpen} onClose={close} onConfirm={confirm}>
        <DatePickerView precision="month" value={picked} start={start} end={end} onChange={setPicked} />
      </PickerSheet>
    </>
  )
}
