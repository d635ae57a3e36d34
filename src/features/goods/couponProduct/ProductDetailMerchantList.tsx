import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'

import { RowArrow } from '../RowArrow'

interface Props {
  merchantsList?: { name: string }[] | null
  onClick: () => void
}

/** The first counters that take a coupon, as the way to all of them. */
export function ProductDetailMerchantList({ merchantsList, onClick }: Props) {
  const look = useLook()
  return (
    <Pressable role="button" style={look.block} onPress={() => onClick()}>
      <View style={look.head}>
        <Text style={look.title}>该门店适用的专柜</Text>
        <Text style={look.all}>查看全部</Text>
        <RowArrow />
      </View>
      <Text numberOfLines={1} style={look.names}>
        {merchantsList?.map(({ name }) => name).join('，')}
      </Text>
    </Pressable>
  )
}

const useLook = createLook(
  {
    block: { gap: 12, paddingVertical: 28, paddingHorizontal: 32, backgroundColor: '#fff' },
    head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    title: { flex: 1, fontSize: 28, fontWeight: 500, color: '#111' },
    all: { fontSize: 24, color: '#888' },
    names: { fontSize: 26, color: '#666' },
  },
  { block: { backgroundColor: 'transparent' } },
)
