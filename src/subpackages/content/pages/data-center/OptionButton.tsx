import type { StyleProp, ViewStyle } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'

interface Props {
  text: string
  isSelected: boolean
  style?: StyleProp<ViewStyle>
  onPress?: () => void
}

export function OptionButton({ text, isSelected, style, onPress }: Props) {
  const look = useLook()
  return (
    <ThemeButton
      role="radio"
      aria-checked={isSelected}
      type={isSelected ? 'primary' : 'default'}
      style={[look.option, style, { fontWeight: isSelected ? 500 : 400 }]}
      onPress={onPress}
    >
      {text}
    </ThemeButton>
  )
}

const useLook = createLook({ option: { minHeight: 56, paddingHorizontal: 12, fontSize: 24 } })
