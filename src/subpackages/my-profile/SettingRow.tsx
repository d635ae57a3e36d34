import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  label: string
  description?: string
  style?: StyleProp<ViewStyle>
  onPress: () => void
}

/** A row that leads further, with a line below it. */
export function SettingRow({ label, description, style, onPress }: Props) {
  const look = useSettingRowLook()
  return (
    <Pressable
      role="link"
      style={({ pressed }) => [look.row, style, pressed && look.pressed]}
      onPress={onPress}
    >
      <View style={look.texts}>
        <Text style={look.label}>{label}</Text>
        {!!description && <Text style={look.description}>{description}</Text>}
      </View>
      <Image source={getImageUrlByGlobal('icon-arrow-right.png')} contentFit="contain" style={look.arrow} />
    </Pressable>
  )
}

export const useSettingRowLook = createLook({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 100,
    marginHorizontal: 32,
    paddingVertical: 27,
    borderBottomWidth: 1,
    borderColor: '#e3e3e3',
  },
  pressed: { opacity: 0.6 },
  texts: { width: 510 },
  label: { fontSize: 30, lineHeight: 44, color: '#111' },
  description: { marginTop: 16, fontSize: 24, lineHeight: 36, color: '#999' },
  arrow: { width: 20, height: 20 },
})
