import { type ReactNode, useState } from 'react'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'

import type { PickOption } from './PickColumn'
import { PickerSheet } from './PickerSheet'
import { PickGroup } from './PickGroup'

interface Props<Value> {
  title?: string
  options: PickOption<Value>[]
  value?: Value | null
  disabled?: boolean
  /** Told at "确定" only. */
  onChange: (value: Value, index: number) => void
  style?: StyleProp<ViewStyle>
  /** What a tap opens the sheet from. */
  children: ReactNode
}

/** Lets the member choose one of a list from a sheet with a wheel. */
export function ColumnPicker<Value>({
  title = '请选择',
  options,
  value,
  disabled,
  onChange,
  style,
  children,
}: Props<Value>) {
  const [isOpen, setOpen] = useState(false)
  const [turnedTo, setTurnedTo] = useState(value)
  const index = Math.max(
    options.findIndex((option) => option.value === turnedTo),
    0,
  )
  const picked = options[index]
  const close = () => setOpen(false)

  function open() {
    setTurnedTo(value)
    setOpen(true)
  }

  function confirm() {
    close()
    if (picked) onChange(picked.value, index)
  }

  return (
    <>
      <Pressable role="button" disabled={disabled} style={style} onPress={open}>
        {children}
      </Pressable>
      <PickerSheet title={title} visible={isOpen} disabled={!picked} onClose={close} onConfirm={confirm}>
        <PickGroup
          optionsGroup={[{ options, value: picked?.value, label: title }]}
          onChange={([next]) => setTurnedTo(next)}
        />
      </PickerSheet>
    </>
  )
}
