import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react'
import { Pressable } from 'react-native'

import { BottomSheet } from '@/components/overlays/BottomSheet'
import { DatePickerView } from '@/components/pickers/DatePickerView'

import { FootButton } from './FootButton'

export interface DatePickerHandle {
  show: () => void
  hide: () => void
}

interface Props {
  ref?: Ref<DatePickerHandle>
  /** Where the wheels start; `start` without it. Later changes do not move them. */
  value?: Date
  start?: Date
  end?: Date
  /** The sheet shows as soon as the picker is made. */
  visibleData?: boolean
  onChange: (date: Date) => void
  /** A tap on them opens the sheet. */
  children?: ReactNode
}

const FIRST_DAY = new Date(1900, 0, 1)

/** A sheet in which a day is chosen. It tells the day only when the member confirms it. */
export function DatePicker({
  ref,
  value,
  start = FIRST_DAY,
  end,
  visibleData = false,
  onChange,
  children,
}: Props) {
  const [turnedTo, setTurnedTo] = useState(value ?? start)
  const [isVisible, setVisible] = useState(visibleData)
  const show = () => setVisible(true)
  const hide = () => setVisible(false)
  useImperativeHandle(ref, () => ({ show, hide }))

  // Past midnight, the wheels no longer offer the day that they started on.
  const day = turnedTo < start ? start : turnedTo

  function confirm() {
    onChange(day)
    hide()
  }

  return (
    <>
      {children !== undefined && (
        <Pressable role="button" onPress={show}>
          {children}
        </Pressable>
      )}
      <BottomSheet title="选择日期" visible={isVisible} enableThemeBackground onLeave={hide}>
        <DatePickerView value={day} start={start} end={end} onChange={setTurnedTo} />
        <FootButton label="确认" onPress={confirm} />
      </BottomSheet>
    </>
  )
}
