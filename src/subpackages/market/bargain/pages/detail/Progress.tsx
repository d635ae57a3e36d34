import { LinearGradient } from 'expo-linear-gradient'
import { Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Avatar } from '@/components/pictures/Avatar'
import { Price } from '@/components/texts/Price'
import type { ShelfBargain } from '@/services/promotions/bargain'

import type { Bargaining } from './choices'

interface Props {
  goods: ShelfBargain['bargainGoods']
  bargaining: Bargaining
  outcome?: string
}

/** Whose bargaining it is, and how far down its price has come. */
export function Progress({ goods, bargaining: { isFriends, record }, outcome }: Props) {
  const look = useLook()
  const { accent } = useThemeTones()
  const price = record?.currentPrice
  return (
    <View style={look.block}>
      {isFriends && (
        <View style={look.friend}>
          <Avatar src={record?.avatarUrl} size="small" />
          <Text numberOfLines={1} style={look.name}>
            {record?.nickName || '好友'}
          </Text>
          <Text style={look.asks}>邀你帮忙砍价</Text>
        </View>
      )}
      {!!outcome && <Text style={[look.outcome, { color: accent }]}>{outcome}</Text>}
      {price != null && (
        <Text style={look.reached}>
          当前价 <Price amount={price} style={[look.price, { color: accent }]} yuanStyle={look.yuan} />
        </Text>
      )}
      <Way from={goods?.originalPrice} to={goods?.price} at={price} />
    </View>
  )
}

/** From the price that everybody pays down to the lowest one. */
function Way({ from, to, at }: Record<'from' | 'to' | 'at', number | null | undefined>) {
  const look = useLook()
  const { accent } = useThemeTones()
  if (from == null || to == null || at == null || from <= to) return null
  const share = Math.min(Math.max((from - at) / (from - to), 0), 1)
  return (
    <View>
      <View style={[look.way, { backgroundColor: hexToRgba(accent, 0.12) }]}>
        <LinearGradient
          colors={[hexToRgba(accent, 0.55), accent]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={[look.done, { width: `${share * 100}%` }]}
        />
      </View>
      <View style={look.ends}>
        <Price amount={from} style={look.end} isShort />
        <Price amount={to} style={look.end} isShort />
      </View>
    </View>
  )
}

const useLook = createLook(
  {
    block: { gap: 20, padding: 32, backgroundColor: '#fff' },
    friend: { flexDirection: 'row', alignItems: 'center', gap: 16 },
    name: { flexShrink: 1, fontSize: 28, fontWeight: 500, color: '#000' },
    asks: { fontSize: 26, color: '#666' },
    outcome: { fontSize: 34, fontWeight: 'bold', textAlign: 'center' },
    reached: { fontSize: 28, textAlign: 'center', color: '#333' },
    price: { fontSize: 30, fontWeight: 700 },
    yuan: { fontSize: 44 },
    way: { height: 20, borderRadius: 10, overflow: 'hidden' },
    done: { height: '100%', borderRadius: 10 },
    ends: { marginTop: 12, flexDirection: 'row', justifyContent: 'space-between' },
    end: { fontSize: 24, color: '#999' },
  },
  { block: { backgroundColor: 'transparent' } },
)
