import { Text, View } from 'react-native'

import { Stepper } from '@/components/inputs/Stepper'
import { createLook } from '@/components/look'
import { OrderPicture } from '@/features/orders/OrderPicture'
import { OrderPrice } from '@/features/orders/OrderPrice'
import type { VirtualProductCheckout } from '@/store/records/virtualCheckout'

interface Props {
  product: VirtualProductCheckout['product']
  disabled: boolean
  onQuantityChange: (quantity: number) => void
}

/** Whether a quantity can be had is for the server to say: only it knows the stock and what the member has bought. */
export function VirtualCheckoutProductBlock({ product, disabled, onQuantityChange }: Props) {
  const look = useLook()
  return (
    <View style={look.block}>
      <View style={look.goods}>
        <OrderPicture src={product.picUrl} />
        <View style={look.texts}>
          <Text numberOfLines={2} style={look.name}>
            {product.name}
          </Text>
          <OrderPrice amount={product.price} />
        </View>
      </View>
      <View style={look.quantity}>
        <Text style={look.label}>购买数量</Text>
        <Text style={look.limit}>{product.limitQuantity ? `每人限购${product.limitQuantity}件` : ''}</Text>
        <Stepper
          count={product.quantity}
          max={999}
          disabled={disabled}
          onChange={(count) => count > 0 && onQuantityChange(count)}
        />
      </View>
    </View>
  )
}

const useLook = createLook({
  block: { gap: 32, paddingVertical: 28 },
  goods: { flexDirection: 'row', gap: 20 },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { fontSize: 30, lineHeight: 42, fontWeight: 500, color: '#000000' },
  quantity: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  label: { fontSize: 28, color: '#000000' },
  limit: { flex: 1, fontSize: 24, color: '#999999' },
})
