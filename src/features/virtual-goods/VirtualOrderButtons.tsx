import { type StyleProp, View, type ViewStyle } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { useStore } from '@/store/store'
import { isSimplicityTheme } from '@/store/theme'

export interface VirtualOrderButton {
  label: string
  /** It cancels or refunds the purchase, so the simplicity look draws it less prominently. */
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
  const isSimple = useStore(isSimplicityTheme)
  if (!buttons.length) return null
  return (
    <View style={[look.bar, style]}>
      {buttons.map(({ label, kind, onPress }) => (
        <ThemeButton
          key={label}
          type={isSimple ? (kind ? 'default' : 'primary') : 'text'}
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
    cancel: {},
  },
  { button: { borderColor: '#000000' }, cancel: { color: '#000000' } },
)
