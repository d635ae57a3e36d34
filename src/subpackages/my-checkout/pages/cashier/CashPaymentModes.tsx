import { Pressable, Text, View } from 'react-native'

import type { PaymentMode } from '@/common/enums/payment'
import { Radio } from '@/components/inputs/Radio'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'
import type { OfferedMode } from '@/features/payment/leaveCashier'

interface Props {
  modes: OfferedMode[]
  selected?: OfferedMode
  cashAmount: number
  onSelect: (mode: PaymentMode) => void
}

/** The ways to pay what card and coupons leave. */
export function CashPaymentModes({ modes, selected, cashAmount, onSelect }: Props) {
  const look = useLook()
  const disabled = cashAmount <= 0
  return (
    <View role="radiogroup" aria-label="支付方式">
      {drawRows(modes, ({ paymentMode, paymentModeName }) => {
        const checked = paymentMode === selected?.paymentMode
        return (
          <Pressable
            key={paymentMode}
            role="radio"
            aria-checked={checked}
            disabled={disabled}
            style={look.row}
            onPress={() => onSelect(paymentMode)}
          >
            <Text style={[look.name, disabled && look.disabled]}>{paymentModeName}</Text>
            {checked && <Price amount={cashAmount} sign="¥" style={look.amount} />}
            <Radio checked={checked} disabled={disabled} />
          </Pressable>
        )
      })}
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 108 },
  name: { flex: 1, fontSize: 30, color: '#111' },
  disabled: { color: '#bbb' },
  amount: { fontSize: 28, fontWeight: '500', color: '#111' },
})
