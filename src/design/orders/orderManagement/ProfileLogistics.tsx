import { Pressable, Text, View } from 'react-native'

import { OrderStatus } from '@/common/enums/order'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { OrderTrack } from '@/store/slices/orderTrack'

function openOrder({ mergePaymentId, orderId, orderStatus, orderQuantity }: OrderTrack) {
  // Orders that are still to be paid together show together.
  const isMergePaymentOrder = orderStatus === OrderStatus.ToBePaid && Number(orderQuantity) > 1
  const url = pageUrl('/subpackages/order-detail/index', { mergePaymentId, orderId, isMergePaymentOrder })
  appRouter.navigateTo({ url })
}

/** How far the member's latest delivery is. */
export function ProfileLogistics({ orderDelivery }: { orderDelivery: OrderTrack }) {
  const look = useLook()
  const { pic, storageStatusName, tracks } = orderDelivery
  const latest = tracks?.at(-1)?.content
  return (
    <Pressable
      role="link"
      aria-label={['物流', storageStatusName, latest].filter(Boolean).join(' ')}
      style={look.card}
      onPress={() => openOrder(orderDelivery)}
    >
      {!!pic && <ImagePlus src={pic} style={look.picture} />}
      <View style={look.words}>
        <Text numberOfLines={1} style={look.status}>
          {storageStatusName}
        </Text>
        {!!latest && (
          <Text numberOfLines={1} style={look.latest}>
            {latest}
          </Text>
        )}
      </View>
    </Pressable>
  )
}

const useLook = createLook({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    marginHorizontal: 24,
    marginBottom: 24,
    padding: 16,
    borderRadius: 12,
    backgroundColor: '#f6f6f6',
  },
  picture: { width: 80, height: 80, borderRadius: 8 },
  words: { flex: 1, gap: 4 },
  status: { fontSize: 26, lineHeight: 36, fontWeight: '700', color: '#333' },
  latest: { fontSize: 24, lineHeight: 34, color: '#999' },
})
