import { Pressable, ScrollView, Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { CombineLabel } from '@/features/goods/CombineLabel'
import type { OrderView } from '@/services/orders/orderView'
import { getImageUrlByGlobal } from '@/store/theme'

import { OrderActivityTags } from '../OrderActivityTags'
import { OrderPicture } from '../OrderPicture'
import { OrderPrice } from '../OrderPrice'
import { openListedOrder } from './listedOrder'

const PICTURES_IN_SIGHT = 3

/** The goods of an order's card, and what they come to. All of it leads to the order's page. */
export function MyOrdersGoodsItem({ goodsItem: order }: { goodsItem: OrderView }) {
  const look = useLook()
  const { orderItems, orderPayable } = order
  const only = orderItems.length === 1 && orderItems[0]

  const open = () => openListedOrder(order)

  return (
    <View style={look.row}>
      {only ? (
        <Pressable role="link" style={look.single} onPress={open}>
          <OrderPicture src={only.pic} />
          <View style={look.words}>
            <Text numberOfLines={2} style={look.name}>
              <CombineLabel productType={only.type ?? undefined} />
              {only.name}
            </Text>
            {!!only.styleName && (
              <Text numberOfLines={1} style={look.aside}>
                {only.styleName}
              </Text>
            )}
            <OrderActivityTags
              orderType={order.orderType}
              deliveryEndDate={order.orderDelivery.deliveryEndDate}
              groupBuyingInfo={order.groupBuyingInfo}
            />
          </View>
        </Pressable>
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={look.pictures}>
          {drawRows(orderItems, ({ goodsId, name, pic }, index) => (
            <Pressable key={`${goodsId} ${index}`} role="link" aria-label={name ?? undefined} onPress={open}>
              <OrderPicture src={pic} />
            </Pressable>
          ))}
        </ScrollView>
      )}
      <Pressable role="link" style={look.sum} onPress={open}>
        {orderItems.length > PICTURES_IN_SIGHT && (
          <ImagePlus
            src={getImageUrlByGlobal('icon_order_shadow.png')}
            mode="scaleToFill"
            style={look.shade}
          />
        )}
        <OrderPrice amount={orderPayable.payableAmount} />
        <Text style={look.aside}>共{order.productNum ?? orderItems.length}件</Text>
      </Pressable>
    </View>
  )
}

const useLook = createLook({
  row: { minHeight: 160, flexDirection: 'row' },
  single: { flex: 1, flexDirection: 'row', gap: 20 },
  words: { flex: 1, justifyContent: 'center', gap: 8 },
  name: { fontSize: 28, color: '#000' },
  aside: { fontSize: 24, color: '#999' },
  pictures: { gap: 16 },
  sum: {
    minWidth: 150,
    flexShrink: 0,
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: 4,
    paddingLeft: 16,
  },
  shade: { position: 'absolute', left: -16, width: 16, height: 160 },
})
