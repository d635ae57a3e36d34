import { Text } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { getColorByTheme, isSimplicityTheme } from '@/store/theme'

interface Props {
  label: string
  /** Stands under the label. */
  price?: string
  outlined?: boolean
  /** Without it, the button is disabled. */
  onPress?: () => void
}

/** The buttons of the bar share its width. */
export function BarButton({ label, price, outlined, onPress }: Props) {
  const look = useLook()
  const color = isSimplicityTheme() ? '#000' : outlined ? getColorByTheme('primary') : '#fff'
  return (
    <ThemeButton
      type={outlined ? 'default' : 'primary'}
      disabled={!onPress}
      style={look.button}
      onPress={onPress}
    >
      {price ? (
        <>
          <Text style={[look.label, { color }]}>{label}</Text>
          <Text style={[look.price, { color }]}>{price}</Text>
        </>
      ) : (
        label
      )}
    </ThemeButton>
  )
}

const useLook = createLook({
  button: { flex: 1, minHeight: 80 },
  label: { fontSize: 26, lineHeight: 34, fontWeight: 500 },
  price: { fontSize: 22, lineHeight: 28 },
})
