import { useState } from 'react'
import { Text, TextInput, type TextInputProps, View } from 'react-native'

import { createLook } from '@/components/look'
import { useAnnouncement } from '@/platform/overlays/announcement'

interface Props {
  title: string
  value: string
  placeholder?: string
  inputMode?: TextInputProps['inputMode']
  /** Without it the value is only shown. */
  onInput?: (value: string) => void
  rule?: { validate: (value: string) => boolean; helpText: string }
}

/** A titled row, which says what it wants once the member has been in it. */
export function FormItem({ title, value, onInput, rule, ...input }: Props) {
  const look = useLook()
  const [isVisited, setVisited] = useState(false)
  const help = isVisited && rule && !rule.validate(value) ? rule.helpText : undefined
  useAnnouncement(help)
  return (
    <View style={look.item}>
      <Text style={look.title}>{title}</Text>
      <View style={look.row}>
        {onInput ? (
          <TextInput
            {...input}
            aria-label={title}
            value={value}
            autoCapitalize="none"
            autoCorrect={false}
            placeholderTextColor="#999999"
            style={[look.value, look.input]}
            onBlur={() => setVisited(true)}
            onChangeText={(text) => {
              setVisited(true)
              onInput(text)
            }}
          />
        ) : (
          <Text style={look.value}>{value}</Text>
        )}
        {help && (
          <Text accessibilityLiveRegion="polite" style={look.help}>
            {help}
          </Text>
        )}
      </View>
    </View>
  )
}

const useLook = createLook({
  item: { marginLeft: 32, borderBottomWidth: 1, borderColor: '#e3e3e3' },
  title: { paddingTop: 48, fontSize: 30, lineHeight: 52, fontWeight: 500, color: '#000' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 100,
    paddingRight: 32,
  },
  value: { fontSize: 28, color: '#333' },
  input: { width: 440, height: 100, padding: 0 },
  help: { flexShrink: 1, fontSize: 24, color: '#ff3215', textAlign: 'right' },
})
