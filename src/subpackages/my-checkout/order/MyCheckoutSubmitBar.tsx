import { Text, View } from 'react-native'

import { ProductPricingType } from '@/common/enums/product'
import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import type { Checkout } from '@/store/records/checkout'

import { getItems, isPointsProductOrder } from '../checkoutFacts'
import { CheckoutPrice } from '../CheckoutPrice'

interface Props {
  checkout: Checkout
  isOrdered: boolean
  onSubmit: () => void
}

/** Weighed goods are one piece, whatever they weigh. */
const countPieces = (checkout: Checkout) =>
  getItems(checkout).reduce(
    (count, { goods, quantity }) => count + (goods.type === ProductPricingType.Weight ? 1 : (quantity ?? 0)),
    0,
  )

export function MyCheckoutSubmitBar({ checkout, isOrdered, onSubmit }: Props) {
  const look = useLook()
  const points = isPointsProductOrder(checkout) ? (checkout.payablePoint ?? 0) : undefined
  return (
    <SafeAreaFooter style={look.footer}>
      <View style={look.bar}>
        <View style={look.sums}>
          <Text style={look.count}>
            {isOrdered ? '订单已提交，不能再修改' : `共${countPieces(checkout)}件`}
          </Text>
          <Text style={look.label}>
            合计：
            <CheckoutPrice isTotal amount={checkout.payableAmount} points={points} />
          </Text>
        </View>
        <ThemeButton testID="submit-order" style={look.button} onPress={onSubmit}>
          {isOrdered ? '继续支付' : '提交订单'}
        </ThemeButton>
      </View>
    </SafeAreaFooter>
  )
}

const useLook = createLook({
  footer: { borderTopWidth: 1, borderColor: '#e3e3e3' },
  bar: { minHeight: 144, paddingHorizontal: 32, flexDirection: 'row', alignItems: 'center', gap: 16 },
  sums: { flex: 1 },
  count: { fontSize: 22, color: '#999' },
  label: { fontSize: 26, color: '#000' },
  button: { minWidth: 232, minHeight: 80, borderRadius: 40, fontSize: 30 },
})
