import { Text } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'
import type { Amount } from '@/store/records/goods'

interface Props {
  label: string
  /** Stands under the label. */
  price?: Amount | null
  outlined?: boolean
  /** Without it, the button is disabled. */
  onPress?: () => void
  testID?: string
}

/** The buttons of the bar share its width. */
export function BarButton({ label, price, outlined, onPress, testID }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const color = isSimple ? '#000' : outlined ? primary : '#fff'
  return (
    <ThemeButton
      testID={testID}
      type={outlined ? 'default' : 'primary'}
      disabled={!onPress}
      style={look.button}
      onPress={onPress}
    >
      {price != null ? (
        <>
          <Text style={[look.label, { color }]}>{label}</Text>
          <Price sign="¥" amount={price} style={[look.price, { color }]} />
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
