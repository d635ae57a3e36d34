import { Pressable, TextInput, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  quantity: number
  /** Else it shows 0 and takes no input; its owner keeps the quantity. */
  isEnabled: boolean
  onChange: (quantity: number) => void
}

const MOST = 9999

export function QuantityInput({ quantity, isEnabled, onChange }: Props) {
  const look = useLook()
  const step = (label: string, by: number, picture: string) => (
    <Pressable
      role="button"
      aria-label={label}
      disabled={!isEnabled}
      hitSlop={10}
      onPress={() => onChange(Math.min(Math.max(quantity + by, 0), MOST))}
    >
      <ImagePlus src={getImageUrlByGlobal(picture)} style={look.icon} />
    </Pressable>
  )
  return (
    <View style={look.row}>
      {step('减少', -1, quantity > 0 ? 'subtract.png' : 'subtract-disabled.png')}
      <TextInput
        aria-label="兑换积分值"
        inputMode="numeric"
        maxLength={String(MOST).length}
        readOnly={!isEnabled}
        selectTextOnFocus
        value={String(isEnabled ? quantity : 0)}
        style={look.input}
        onChangeText={(text) => onChange(Number(text.replace(/\D/g, '')))}
      />
      {step('增加', 1, quantity < MOST ? 'add.png' : 'add-disabled.png')}
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 44, height: 44 },
  input: {
    width: 112,
    minHeight: 56,
    padding: 0,
    borderRadius: 8,
    textAlign: 'center',
    fontSize: 28,
    color: '#000',
    backgroundColor: '#f6f6f6',
  },
})
