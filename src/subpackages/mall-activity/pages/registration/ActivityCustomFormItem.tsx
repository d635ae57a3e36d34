import { type ComponentType, useState } from 'react'
import { Pressable, ScrollView, Text, TextInput, type TextInputProps, View } from 'react-native'

import { MallActivityCustomFormType as Type } from '@/common/enums/mallActivity'
import { Radio } from '@/components/inputs/Radio'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

import type { FormAnswer, MallActivityCustomFormField } from './customForm'

interface Props {
  formItem: MallActivityCustomFormField
  value: FormAnswer
  onChange: (value: FormAnswer) => void
}

const items: Partial<Record<string, ComponentType<Props>>> = {
  [Type.Input]: FormInput,
  [Type.Textarea]: FormTextarea,
  [Type.Radio]: FormChoice,
  [Type.Checkbox]: FormChoice,
}

export function ActivityCustomFormItem(props: Props) {
  const Item = items[props.formItem.type]
  return Item ? <Item {...props} /> : null
}

export function InputRow({
  label,
  isFirst,
  ...input
}: { label: string; isFirst?: boolean } & TextInputProps) {
  const look = useLook()
  return (
    <View style={[look.row, !isFirst && look.ruled]}>
      <Text style={look.label}>{label}</Text>
      <TextInput aria-label={label} placeholderTextColor="#999" style={look.answer} {...input} />
    </View>
  )
}

function FormInput({ formItem, value, onChange }: Props) {
  const label = formItem.title ?? ''
  return (
    <InputRow
      label={label}
      placeholder="请输入"
      maxLength={50}
      value={String(value)}
      onChangeText={onChange}
    />
  )
}

function FormTextarea({ formItem, value, onChange }: Props) {
  const look = useLook()
  return (
    <View style={look.ruled}>
      <View style={look.row}>
        <Text style={look.label}>{formItem.title}</Text>
      </View>
      <TextInput
        multiline
        aria-label={formItem.title ?? ''}
        placeholder="请输入"
        placeholderTextColor="#999"
        maxLength={200}
        value={String(value)}
        style={look.textarea}
        onChangeText={onChange}
      />
    </View>
  )
}

/** One option or several, chosen in a sheet. Only "确认" changes the answer. */
function FormChoice({ formItem: { type, title, list }, value, onChange }: Props) {
  const look = useLook()
  const isMultiple = type === Type.Checkbox
  const answers = [value].flat().filter(Boolean)
  const [isOpened, setOpened] = useState(false)
  const [pending, setPending] = useState(answers)

  function open() {
    setPending(answers)
    setOpened(true)
  }

  function toggle(option: string) {
    if (!isMultiple) setPending([option])
    else
      setPending(pending.includes(option) ? pending.filter((each) => each !== option) : [...pending, option])
  }

  function confirm() {
    onChange(isMultiple ? pending : pending[0]!)
    setOpened(false)
  }

  return (
    <>
      <Pressable role="button" style={[look.row, look.ruled]} onPress={open}>
        <Text style={look.label}>{title}</Text>
        <Text style={[look.answer, !answers.length && look.placeholder]}>
          {answers.join(',') || '请选择'}
        </Text>
        <ImagePlus src={getImageUrlByGlobal('icon_arrow.svg')} style={look.arrow} />
      </Pressable>
      <OverlayPopup
        isOpened={isOpened}
        overlayStyle="action-sheet"
        actionSheetTitle={title ?? ''}
        onClose={() => setOpened(false)}
      >
        <ScrollView style={look.options}>
          {drawRows(list, (option) => (
            <Pressable
              key={option}
              role={isMultiple ? 'checkbox' : 'radio'}
              aria-checked={pending.includes(option)}
              style={look.row}
              onPress={() => toggle(option)}
            >
              <Radio checked={pending.includes(option)} />
              <Text style={look.option}>{option}</Text>
            </Pressable>
          ))}
        </ScrollView>
        <View style={look.foot}>
          <ThemeButton disabled={!isMultiple && !pending.length} style={look.confirm} onPress={confirm}>
            确认
          </ThemeButton>
        </View>
      </OverlayPopup>
    </>
  )
}

const useLook = createLook({
  row: { minHeight: 100, flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  ruled: { borderTopWidth: 1, borderColor: '#f6f6f6' },
  label: { maxWidth: '60%', fontSize: 28, color: '#000' },
  answer: { flex: 1, minWidth: 0, paddingVertical: 24, textAlign: 'right', fontSize: 28, color: '#333' },
  placeholder: { color: '#999' },
  arrow: { width: 28, height: 28, transform: [{ rotate: '-90deg' }] },
  textarea: {
    height: 176,
    marginBottom: 32,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: '#e3e3e3',
    fontSize: 28,
    textAlignVertical: 'top',
    color: '#333',
  },
  options: { maxHeight: 640, paddingHorizontal: 32 },
  option: { flex: 1, fontSize: 28, color: '#000' },
  foot: { paddingHorizontal: 32, paddingVertical: 24, borderTopWidth: 1, borderColor: '#e3e3e3' },
  confirm: { height: 80, borderRadius: 40 },
})
