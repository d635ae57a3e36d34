import { type ReactNode, useState } from 'react'
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native'

import { ThemeButton } from '../inputs/ThemeButton'
import { createLook } from '../look'
import { BottomSheet } from '../overlays/BottomSheet'
import type { PickOption } from './PickColumn'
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
  const look = useLook()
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
      <BottomSheet title={title} visible={isOpen} onBack={close} onMaskClick={close}>
        <PickGroup
          optionsGroup={[{ options, value: picked?.value, label: title }]}
          onChange={([next]) => setTurnedTo(next)}
        />
        <View style={look.buttons}>
          <ThemeButton type="default" style={look.button} onPress={close}>
            取消
          </ThemeButton>
          <ThemeButton type="primary" style={look.button} disabled={!picked} onPress={confirm}>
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
