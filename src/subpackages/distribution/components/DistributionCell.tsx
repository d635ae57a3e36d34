import {
  Pressable,
  type StyleProp,
  Text,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native'

import { createLook } from '@/components/look'

import { RightArrow } from './RightArrow'

interface RowProps {
  title: string
  placeholder: string
  value: string
  style?: StyleProp<ViewStyle>
}

type InputProps = Pick<TextInputProps, 'onChangeText' | 'inputMode' | 'maxLength'>

/** A row to type in. */
export function DistributionCell({ title, style, ...input }: RowProps & InputProps) {
  const look = useLook()
  return (
    <View style={[look.row, style]}>
      <Text style={look.title}>{title}</Text>
      <TextInput
        aria-label={title}
        autoCorrect={false}
        placeholderTextColor="#999"
        style={[look.value, look.input]}
        {...input}
      />
    </View>
  )
}

/** A row whose value is chosen elsewhere. */
export function SelectionCell({
  title,
  placeholder,
  value,
  style,
  onPress,
}: RowProps & { onPress: () => void }) {
  const look = useLook()
  return (
    <Pressable role="button" style={[look.row, style]} onPress={onPress}>
      <Text style={look.title}>{title}</Text>
      <Text style={[look.value, !value && look.placeholder]}>{value || placeholder}</Text>
      <RightArrow />
    </Pressable>
  )
}

const useLook = createLook({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 100,
    paddingHorizontal: 32,
    borderBottomWidth: 1,
    borderColor: '#edeeee',
    backgroundColor: '#fff',
  },
  title: { minWidth: 200, fontSize: 28, color: '#000' },
  value: { flex: 1, minWidth: 0, fontSize: 28, color: '#000', textAlign: 'right' },
  input: { height: 98, padding: 0 },
  placeholder: { color: '#999999' },
})
