import { Image } from 'expo-image'
import { type ReactNode, useState } from 'react'
import { Keyboard, Pressable, Text, View } from 'react-native'

import { Button } from '@/components/inputs/Button'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { getImageUrlByGlobal } from '@/store/theme'

import type { Field } from './field'
import { FieldLabel } from './FieldLabel'

interface Props<Value> {
  field: Field
  /** What has been chosen. */
  text?: string
  /** Over the choices. */
  title?: string
  /** What the choices open with. */
  start: Value
  onConfirm: (value: Value) => void
  /** The choices. Nothing that is picked counts before the member confirms it. */
  children: (picked: Value, pick: (value: Value) => void) => ReactNode
}

/** Shows what was chosen, and opens the choices from the foot of the screen. */
export function PickerField<Value>({
  field,
  text,
  title = `选择${field.label}`,
  start,
  onConfirm,
  children,
}: Props<Value>) {
  const look = useLook()
  const { label, placeholder = '请选择' } = field
  const [isOpened, setOpened] = useState(false)
  const [picked, setPicked] = useState(start)
  const close = () => setOpened(false)

  function open() {
    Keyboard.dismiss()
    setPicked(start)
    setOpened(true)
  }

  function confirm() {
    onConfirm(picked)
    close()
  }

  return (
    <>
      <Pressable
        role="button"
        aria-label={`${label}：${text || placeholder}`}
        style={look.row}
        onPress={open}
      >
        <FieldLabel {...field} />
        <Text numberOfLines={1} style={[look.text, !text && look.placeholder]}>
          {text || placeholder}
        </Text>
        <Image source={getImageUrlByGlobal('icon-arrow-right.png')} contentFit="contain" style={look.arrow} />
      </Pressable>
      <OverlayPopup
        isOpened={isOpened}
        overlayStyle="action-sheet"
        actionSheetTitle={title}
        onClose={close}
        onOverlayClick={close}
      >
        {children(picked, setPicked)}
        <View style={look.buttons}>
          <Button type="default" style={look.button} onClick={close}>
            取消
          </Button>
          <Button type="primary" style={look.button} onClick={confirm}>
            确认
          </Button>
        </View>
      </OverlayPopup>
    </>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', height: 104 },
  text: { flex: 1, fontSize: 28, textAlign: 'right', color: '#000' },
  placeholder: { color: '#999' },
  arrow: { width: 24, height: 24, marginLeft: 8 },
  buttons: { flexDirection: 'row', gap: 24, paddingLeft: 32, paddingRight: 32, paddingBottom: 32 },
  button: { flex: 1 },
})
