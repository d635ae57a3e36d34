import { LinearGradient } from 'expo-linear-gradient'
import { Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { calcRemainingTime } from '@/common/pure/durations'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import type { CartItem } from '@/store/records/cart'

import { CardPriceTag } from '../CardPriceTag'
import { getGoodsTagTexts } from './itemRules'
import { Tag } from './Tag'

interface Props {
  item: CartItem
  payBy: number
  onSaleAt: number
}

/** The goods' tags or else a count-down, and what the member's card is worth. */
export function ItemTags({ item, payBy, onSaleAt }: Props) {
  const look = useLook()
  const { goods, flashSale, memberCardLevel: level, discount } = item
  const hasTags = !!goods.goodsTags?.length
  return (
    <>
      {hasTags && (
        <View style={look.tags}>
          {getGoodsTagTexts(goods).map((text, index) => (
            <Tag key={index}>{text}</Tag>
          ))}
        </View>
      )}
      {!hasTags && (flashSale ? <TimeLimitTag payBy={payBy} /> : <SaleTimeTag onSaleAt={onSaleAt} />)}
      {!!level && !!discount && (
        <View style={look.tags}>
          <CardPriceTag level={level} />
        </View>
      )}
    </>
  )
}

function TimeLimitTag({ payBy }: Pick<Props, 'payBy'>) {
  const look = useLook()
  const { primary, accent } = useThemeTones()
  const left = useDeadline(payBy)
  if (left === 0) return null
  const { hour, minute, second } = calcRemainingTime(left)
  return (
    <LinearGradient
      colors={[hexToRgba(primary, 0.1), hexToRgba(primary, 0)]}
      start={{ x: 0, y: 0 }}
      end={{ x: 0.5, y: 1 }}
      style={look.strip}
    >
      <Text style={[look.badge, { backgroundColor: hexToRgba(accent, 0.9) }]}>秒杀</Text>
      <Text
        style={[look.clock, { color: accent }]}
      >{`请在 \u00a0${hour}:${minute}:${second}\u00a0内完成付款`}</Text>
    </LinearGradient>
  )
}

function SaleTimeTag({ onSaleAt }: Pick<Props, 'onSaleAt'>) {
  const look = useLook()
  const highlight = { color: useThemeTones().accent }
  const left = useDeadline(onSaleAt)
  if (left === 0) return null
  const { day, hour, minute, second } = calcRemainingTime(left)
  return (
    <Text style={[look.clock, look.saleTime]}>
      距离开售时间还剩
      {Number(day) >= 1 && (
        <>
          <Text style={highlight}>{day}</Text>天
        </>
      )}
      <Text style={highlight}>{`${hour}:${minute}:${second}`}</Text>
    </Text>
  )
}

const useLook = createLook({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 16,
    borderRadius: 6,
    overflow: 'hidden',
  },
  badge: { paddingHorizontal: 10, paddingVertical: 4, fontSize: 20, color: '#fff' },
  clock: { flexShrink: 1, fontSize: 22, fontVariant: ['tabular-nums'] },
  saleTime: { marginTop: 8, color: '#666' },
})
