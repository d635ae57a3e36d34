import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'

interface Props {
  picture?: string | null
  name?: string | null
  joinDateTime?: string | null
  price?: ReactNode
  quantity?: number | null
}

/** What an order or a refund is for. */
export function OrderedActivity({ picture, name, joinDateTime, price, quantity }: Props) {
  const look = useLook()
  return (
    <View style={look.row}>
      <Cover src={picture} mode="aspectFill" style={look.picture} />
      <View style={look.facts}>
        <Text numberOfLines={2} style={look.name}>
          {name}
        </Text>
        {!!joinDateTime && <Text style={look.note}>参与时间 {joinDateTime}</Text>}
        <View style={look.foot}>
          {price}
          <Text style={[look.note, look.quantity]}>x{quantity}</Text>
        </View>
      </View>
    </View>
  )
}

const useLook = createLook(
  {
    row: { flexDirection: 'row', columnGap: 20 },
    picture: { width: 280, height: 160, borderRadius: 12, backgroundColor: '#f0f0f0' },
    facts: { flex: 1, rowGap: 6 },
    name: { fontSize: 28, lineHeight: 40, fontWeight: 500, color: '#000' },
    note: { fontSize: 22, color: '#767676' },
    foot: { marginTop: 'auto', flexDirection: 'row', alignItems: 'baseline', columnGap: 12 },
    quantity: { marginLeft: 'auto', fontSize: 24 },
  },
  { picture: { width: 160 } },
)
