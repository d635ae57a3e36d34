import { type StyleProp, View, type ViewStyle } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { useStore } from '@/store/store'
import { isSimplicityTheme } from '@/store/theme'

export interface VirtualOrderButton {
  label: string
  /** It takes the purchase back, and so stands back. */
  kind?: 'cancel'
  onPress: () => void
}

export function VirtualOrderButtons({
  buttons,
  style,
}: {
  buttons: VirtualOrderButton[]
  style?: StyleProp<ViewStyle>
}) {
  const look = useLook()
  const forward = useStore(() => (isSimplicityTheme() ? 'primary' : 'text'))
  if (!buttons.length) return null
  return (
    <View style={[look.bar, style]}>
      {buttons.map(({ label, kind, onPress }) => (
        <ThemeButton
          key={label}
          type={kind ? 'default' : forward}
          style={[look.button, kind && look.cancel]}
          onPress={onPress}
        >
          {label}
        </ThemeButton>
      ))}
    </View>
  )
}

const useLook = createLook(
  {
    bar: { flexDirection: 'row', justifyContent: 'flex-end', gap: 16 },
    button: { minWidth: 160, minHeight: 60, paddingHorizontal: 20, fontSize: 26, fontWeight: 400 },
    cancel: { borderColor: '#bbbbbb', color: '#333333' },
  },
  { button: { borderColor: '#000000' }, cancel: { borderColor: '#000000', color: '#000000' } },
)
