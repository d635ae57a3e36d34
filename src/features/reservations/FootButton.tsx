import { View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'

interface Props {
  label: string
  disabled?: boolean
  onPress: () => void
}

/** The one wide button at the foot of a sheet or a page. Whatever holds it keeps clear of the home indicator. */
export function FootButton({ label, disabled, onPress }: Props) {
  const look = useLook()
  return (
    <View style={look.foot}>
      <ThemeButton disabled={disabled} style={look.button} onPress={onPress}>
        {label}
      </ThemeButton>
    </View>
  )
}

const useLook = createLook({
  foot: { paddingHorizontal: 32, paddingVertical: 20 },
  button: { minHeight: 88, fontSize: 30 },
})
