import { Keyboard, Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

import type { FieldInputProps } from '../field'
import { FieldRow } from '../FieldRow'

interface Props extends Pick<FieldInputProps, 'field' | 'isExpandSelectionRange'> {
  /** What has been chosen. */
  text?: string
  onFocus?: FieldInputProps['onFocus']
  onOpen: () => void
}

/** Shows what was chosen for a field, and leads to the choices. */
export function ChoiceCell({ field, isExpandSelectionRange, text, onFocus, onOpen }: Props) {
  const look = useLook()
  const { label, placeholder = '请选择', readOnly } = field

  function open() {
    onFocus?.(field)
    if (readOnly) return
    Keyboard.dismiss()
    onOpen()
  }

  const cell = (
    <View style={look.cell}>
      <Text numberOfLines={1} style={[look.text, !text && look.placeholder]}>
        {text || placeholder}
      </Text>
      {!readOnly && <ArrowRight />}
    </View>
  )
  return (
    <Pressable
      role="button"
      aria-label={`${label}：${text || placeholder}${readOnly ? '，不可修改' : ''}`}
      onPress={open}
    >
      {isExpandSelectionRange ? <FieldRow field={field}>{cell}</FieldRow> : cell}
    </Pressable>
  )
}

function ArrowRight() {
  const look = useLook()
  return (
    <Image source={getImageUrlByGlobal('icon-arrow-right.png')} contentFit="contain" style={look.arrow} />
  )
}

const useLook = createLook({
  cell: { flexDirection: 'row', alignItems: 'center', minHeight: 104 },
  text: { flex: 1, fontSize: 28, textAlign: 'right', color: '#000' },
  placeholder: { color: '#999' },
  arrow: { width: 16, height: 48, marginLeft: 12, flexShrink: 0 },
})
