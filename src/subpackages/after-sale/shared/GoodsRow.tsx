import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import type { ProductPricingType } from '@/common/enums/product'
import { createLook } from '@/components/look'
import { CombineLabel } from '@/features/goods/CombineLabel'
import { OrderPicture } from '@/features/orders/OrderPicture'

interface Props {
  picture?: string | null
  name?: string | null
  nameLines?: number
  styleName?: string | null
  productType?: ProductPricingType | null
  /** Along the foot of the picture: a price at the left, a quantity at the right. */
  price?: ReactNode
  quantity?: ReactNode
  /** Under the name. */
  children?: ReactNode
}

/** Whatever goes back: goods, a part of a set, a coupon, an activity. */
export function GoodsRow({
  picture,
  name,
  nameLines = 2,
  styleName,
  productType,
  price,
  quantity,
  children,
}: Props) {
  const look = useLook()
  return (
    <View style={look.row}>
      <OrderPicture src={picture} />
      <View style={look.words}>
        <Text numberOfLines={nameLines} style={look.name}>
          <CombineLabel productType={productType ?? undefined} />
          {name}
        </Text>
        {children}
        {!!styleName && (
          <Text numberOfLines={1} style={look.aside}>
            {styleName}
          </Text>
        )}
        <View style={look.foot}>
          <View>{price}</View>
          {typeof quantity === 'string' ? <Text style={look.aside}>{quantity}</Text> : quantity}
        </View>
      </View>
    </View>
  )
}

/** The parts of an unfolded set. */
export function SetParts({ children }: { children: ReactNode }) {
  return <View style={useLook().parts}>{children}</View>
}

const useLook = createLook({
  row: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', gap: 20, paddingVertical: 14 },
  words: { flex: 1, gap: 6 },
  name: { fontSize: 28, color: '#000' },
  aside: { fontSize: 24, color: '#666666' },
  foot: { marginTop: 'auto', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  parts: {
    marginBottom: 14,
    paddingHorizontal: 20,
    paddingVertical: 6,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.035)',
  },
})
