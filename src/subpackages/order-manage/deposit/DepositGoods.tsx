import type { ReactNode } from 'react'
import { type StyleProp, Text, type TextStyle, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Price } from '@/components/texts/Price'
import { OrderPicture } from '@/features/orders/OrderPicture'
import type { DepositOrder } from '@/services/orders/depositOrder'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  /** Where they were ordered. */
  title?: string | null
  /** At the right of the title. */
  aside?: ReactNode
  items: DepositOrder['items']
  priceStyle: StyleProp<TextStyle>
}

export function DepositGoods({ title, aside, items, priceStyle }: Props) {
  const look = useLook()
  return (
    <View style={look.goods}>
      <View style={look.header}>
        <ImagePlus src={getImageUrlByGlobal('mall.png')} style={look.icon} />
        <Text style={look.title}>{title}</Text>
        {aside}
      </View>
      {drawRows(items, ({ name, price, picture }, index) => (
        <View key={index} style={look.item}>
          <OrderPicture src={picture?.url} />
          <View style={look.words}>
            <Text numberOfLines={2} style={look.name}>
              {name}
            </Text>
            <Price amount={price} sign="¥" style={[look.price, priceStyle]} />
          </View>
        </View>
      ))}
    </View>
  )
}

const useLook = createLook(
  {
    goods: { gap: 24 },
    header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    icon: { width: 32, height: 32 },
    title: { flex: 1, fontSize: 28, fontWeight: 600, color: '#000' },
    item: { flexDirection: 'row', gap: 20 },
    words: { flex: 1, justifyContent: 'space-between', paddingVertical: 4 },
    name: { fontSize: 28, color: '#000' },
    price: { fontSize: 30, fontWeight: 500, color: '#000' },
  },
  { item: { padding: 16, borderWidth: 2, borderColor: '#000', borderRadius: 16 } },
)
