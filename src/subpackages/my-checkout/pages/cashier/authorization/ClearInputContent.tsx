import { useRef } from 'react'
import { Pressable, TextInput } from 'react-native'

import { useTouchArea } from '@/components/hooks/useTouchArea'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  label: string
  placeholder: string
  maxlength: number
  value: string
  disabled: boolean
  onChange: (text: string) => void
}

/** A line to type in, at the end of a row, with a mark that empties it. */
export function ClearInputContent({ label, placeholder, maxlength, value, disabled, onChange }: Props) {
  const look = useLook()
  const touchArea = useTouchArea()
  const input = useRef<TextInput>(null)

  function change(text: string) {
    onChange(text)
    if (!text) input.current?.focus()
  }

  return (
    <>
      <TextInput
        ref={input}
        aria-label={label}
        placeholder={placeholder}
        placeholderTextColor="#999"
        maxLength={maxlength}
        autoCorrect={false}
        readOnly={disabled}
        value={value}
        style={[look.input, disabled && look.disabled]}
        onChangeText={change}
      />
      {!!value && !disabled && (
        <Pressable
          role="button"
          aria-label={`清除${label}`}
          {...touchArea}
          style={look.clear}
          onPress={() => change('')}
        >
          <Image source={getImageUrlByGlobal('icon_clear@2x.png')} style={look.icon} />
        </Pressable>
      )}
    </>
  )
}

const useLook = createLook({
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    fontSize: 28,
    color: '#000',
    textAlign: 'right',
  },
  disabled: { color: '#999' },
  clear: { paddingVertical: 24, paddingLeft: 16 },
  icon: { width: 32, height: 32 },
})
