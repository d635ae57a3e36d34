import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { selectedOf } from '@/services/checkout/checkout'
import type { CheckoutBasket } from '@/store/records/checkout'
import { getImageUrlByGlobal } from '@/store/theme'

import { Arrow } from '../Arrow'
import { Control } from '../Control'
import { useRowLook } from '../rowLook'
import { getDeliveryDetails, getDeliveryLabel } from './basketTexts'

/** How, when and where a basket reaches the member. */
export function DeliveryPanel({ basket, onOpen }: { basket: CheckoutBasket; onOpen: () => void }) {
  const rows = useRowLook()
  const look = useLook()
  const { primary: color } = useThemeTones()
  return (
    <Control style={look.panel} onPress={onOpen}>
      <View style={rows.side}>
        <Image source={getImageUrlByGlobal('icon_deliver_car.png')} style={look.icon} />
        <Text style={look.heading}>配送方式</Text>
        <View style={rows.tappedSide}>
          <Text style={look.heading}>{getDeliveryLabel(selectedOf(basket.deliveryModes))}</Text>
          <Arrow />
        </View>
      </View>
      {getDeliveryDetails(basket).map(({ caption, value, isTime }) => (
        <View key={caption} style={look.detail}>
          <Text style={rows.hint}>{caption}</Text>
          <Text numberOfLines={2} style={[rows.hint, look.value, isTime && { color }]}>
            {value}
          </Text>
        </View>
      ))}
    </Control>
  )
}

const useLook = createLook(
  {
    panel: { padding: 24, gap: 16, borderRadius: 12, backgroundColor: '#f8f8f8' },
    icon: { width: 32, height: 32 },
    heading: { fontSize: 26, color: '#000' },
    detail: { flexDirection: 'row', gap: 32 },
    value: { flex: 1, textAlign: 'right' },
  },
  { panel: { backgroundColor: 'rgba(255, 255, 255, 0.5)' } },
)
