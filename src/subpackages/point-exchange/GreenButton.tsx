import { Pressable, Text } from 'react-native'

import { createLook } from '@/components/look'

import { GIFT_MONEY_GREEN } from './giftMoneyGreen'

interface Props {
  label: string
  isOutlined?: boolean
  disabled?: boolean
  onPress: () => void
}

/** Takes its share of the row that it stands in. */
export function GreenButton({ label, isOutlined, disabled, onPress }: Props) {
  const look = useLook()
  return (
    <Pressable
      role="button"
      disabled={disabled}
      style={[look.button, !isOutlined && look.filled, disabled && look.dimmed]}
      onPress={() => onPress()}
    >
      <Text style={[look.label, !isOutlined && look.white]}>{label}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  button: {
    flex: 1,
    minHeight: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    borderWidth: 2,
    borderColor: GIFT_MONEY_GREEN,
  },
  filled: { backgroundColor: GIFT_MONEY_GREEN },
  dimmed: { opacity: 0.5 },
  label: { fontSize: 28, color: GIFT_MONEY_GREEN },
  white: { color: '#fff' },
})
