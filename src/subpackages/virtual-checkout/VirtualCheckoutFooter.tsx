import { Text, View } from 'react-native'

import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'
import type { VirtualProductCheckout } from '@/store/records/virtualCheckout'

export function VirtualCheckoutFooter({
  checkout,
  onPay,
}: {
  checkout?: VirtualProductCheckout
  onPay: () => void
}) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  return (
    <SafeAreaFooter style={look.footer}>
      <View style={look.bar}>
        <View style={look.sums}>
          <Text style={look.pay}>
            应付
            <Price
              amount={checkout?.payableAmount ?? 0}
              style={[look.amount, { color }]}
              yuanStyle={look.integer}
            />
          </Text>
          <Text style={look.count}>{`共计${checkout?.product.quantity ?? 0}件商品`}</Text>
        </View>
        <ThemeButton testID="submit-coupon-order" style={look.button} onPress={onPay}>
          立即支付
        </ThemeButton>
      </View>
    </SafeAreaFooter>
  )
}

const useLook = createLook(
  {
    footer: { borderTopWidth: 1, borderTopColor: '#eeeeee', backgroundColor: '#fff' },
    bar: { flexDirection: 'row', alignItems: 'center', gap: 24, paddingHorizontal: 32, paddingVertical: 16 },
    sums: { flex: 1 },
    pay: { fontSize: 26, color: '#000000' },
    amount: { fontWeight: 600 },
    integer: { fontSize: 42 },
    count: { fontSize: 22, color: '#999999' },
    button: { minWidth: 240, minHeight: 80, fontSize: 30 },
  },
  { footer: { borderTopColor: '#000000' } },
)
