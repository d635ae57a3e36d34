import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { Pressable, ScrollView, Text, View } from 'react-native'

import { Radio } from '@/components/inputs/Radio'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { FootButton } from '@/features/reservations/FootButton'
import type { Id } from '@/services/client'
import type { ServicePlace } from '@/services/reservations/serviceReservation'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  isOpened: boolean
  selectedId?: Id
  list: ServicePlace[]
  /** The member has confirmed. The owner closes the sheet. */
  onChangeBalance: (place?: ServicePlace) => void
  onClose: () => void
  /** The places are only shown. */
  popType?: boolean
}

export function AddressPopup({ isOpened, onClose, ...choice }: Props) {
  // Each opening forgets what was marked and not confirmed.
  const [opening, setOpening] = useState({ isOpened, count: 0 })
  if (opening.isOpened !== isOpened) setOpening({ isOpened, count: opening.count + Number(isOpened) })
  return (
    <BottomSheet title="选择租借地点" visible={isOpened} enableThemeBackground onLeave={onClose}>
      <Places key={opening.count} {...choice} />
    </BottomSheet>
  )
}

function Places({ selectedId, list, onChangeBalance, popType }: Omit<Props, 'isOpened' | 'onClose'>) {
  const look = useLook()
  const [markedId, setMarkedId] = useState(selectedId)
  return (
    <>
      <ScrollView style={look.panel} contentContainerStyle={look.places}>
        {drawRows(list, (place) => (
          <View key={place.id} style={look.row}>
            {!popType && (
              <Pressable
                role="radio"
                aria-label={place.name ?? ''}
                aria-checked={place.id === markedId}
                style={look.radio}
                onPress={() => setMarkedId(place.id)}
              >
                <Radio checked={place.id === markedId} />
              </Pressable>
            )}
            <PlaceCard place={place} />
          </View>
        ))}
      </ScrollView>
      {!popType && (
        <FootButton label="确认" onPress={() => onChangeBalance(list.find(({ id }) => id === markedId))} />
      )}
    </>
  )
}

function PlaceCard({ place: { name, address, phone } }: { place: ServicePlace }) {
  const look = useLook()
  return (
    <LinearGradient
      colors={['#F6F6F6', 'rgba(255, 255, 255, 0)']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={look.card}
    >
      <View style={look.line}>
        <ImagePlus src={getImageUrlByGlobal('reserve-position2x.png')} style={look.icon} />
        <Text numberOfLines={1} style={look.name}>
          {name}
        </Text>
      </View>
      {!!address && (
        <Text numberOfLines={1} style={[look.detail, look.address]}>
          {address}
        </Text>
      )}
      {!!phone && (
        <View style={look.line}>
          <ImagePlus src={getImageUrlByGlobal('reserve-phone2x.png')} style={look.icon} />
          <Text numberOfLines={1} style={look.detail}>
            {phone}
          </Text>
        </View>
      )}
    </LinearGradient>
  )
}

const useLook = createLook({
  panel: { height: 680 },
  places: { gap: 20, paddingHorizontal: 32, paddingVertical: 8 },
  row: { flexDirection: 'row' },
  radio: { justifyContent: 'center', marginLeft: -32, paddingLeft: 32, paddingRight: 24 },
  card: { flex: 1, gap: 12, padding: 28, borderRadius: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 30, height: 30 },
  name: { flexShrink: 1, fontSize: 30, fontWeight: 500, color: '#111111' },
  detail: { flexShrink: 1, fontSize: 26, color: '#888888' },
  address: { marginLeft: 42 },
})
