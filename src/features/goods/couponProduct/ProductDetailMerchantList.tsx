import { Pressable, Text } from 'react-native'

import { createLook } from '@/components/look'

import { RowArrow } from '../RowArrow'
import { SectionTitle } from '../SectionTitle'

interface Props {
  merchantsList?: { name: string }[] | null
  onClick: () => void
}

/** The first counters that take a coupon, as the way to all of them. */
export function ProductDetailMerchantList({ merchantsList, onClick }: Props) {
  const look = useLook()
  return (
    <Pressable role="button" style={look.block} onPress={() => onClick()}>
      <SectionTitle title="该门店适用的专柜">
        <Text style={look.all}>查看全部</Text>
        <RowArrow />
      </SectionTitle>
      {!!merchantsList?.length && (
        <Text numberOfLines={1} style={look.names}>
          {merchantsList.map(({ name }) => name).join('，')}
        </Text>
      )}
    </Pressable>
  )
}

const useLook = createLook(
  {
    block: { paddingHorizontal: 32, paddingBottom: 28, backgroundColor: '#fff' },
    all: { fontSize: 24, color: '#888' },
    names: { fontSize: 26, color: '#666' },
  },
  { block: { backgroundColor: 'transparent' } },
)
