import { type ReactNode, useState } from 'react'
import { Pressable, View } from 'react-native'

import { ThemeButton } from '../inputs/ThemeButton'
import { createLook } from '../look'
import { BottomSheet } from '../overlays/BottomSheet'
import { DatePickerView } from './DatePickerView'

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
  const look = useLook()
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
      <BottomSheet title="选择月份" visible={isOpen} onBack={close} onMaskClick={close}>
        <DatePickerView precision="month" value={picked} start={start} end={end} onChange={setPicked} />
        <View style={look.buttons}>
          <ThemeButton type="default" style={look.button} onPress={close}>
            取消
          </ThemeButton>
          <ThemeButton type="primary" style={look.button} onPress={confirm}>
            确定
          </ThemeButton>
        </View>
      </BottomSheet>
    </>
  )
}

const useLook = createLook({
  buttons: { flexDirection: 'row', justifyContent: 'space-between', padding: 32 },
  button: { width: 326, height: 80 },
})
