import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { Price } from '@/components/texts/Price'
import type { GroupBuyingOffer, ProductGroupBuying } from '@/services/goods/productDetail'
import type { Goods } from '@/store/records/goods'
import { isShowEstimatePrice } from '@/store/tenant'

import { findGroupBuyingOffer } from '../goodsPromotion'
import { describeEstimate, describePrice } from './selectorPrices'

const red = '#FF3B30'

interface Props {
  goods?: Goods
  /** The texts of the chosen options; none for a product without attributes. */
  chosen?: string[]
  productName?: string | null
  isWeight: boolean
  groupBuyingInfo?: ProductGroupBuying | null
}

/** The goods that the choice stands for. */
export function GoodsHeader({ goods, chosen, productName, isWeight, groupBuyingInfo }: Props) {
  const look = useLook()
  const offer = goods && findGroupBuyingOffer(goods, groupBuyingInfo)
  return (
    <View style={look.header}>
      {goods ? <Cover src={goods.picUrl} style={look.picture} /> : <View style={look.picture} />}
      <View style={look.texts}>
        {chosen && (
          <Text numberOfLines={2} style={look.chosen}>
            已选：{chosen.join('；')}
          </Text>
        )}
        {offer && <GroupPrice offer={offer} members={groupBuyingInfo?.groupBuyingNum} />}
        {goods && !offer && <GoodsPrice goods={goods} isWeight={isWeight} />}
        <Text numberOfLines={1} style={look.name}>
          {productName}
        </Text>
      </View>
    </View>
  )
}

function GoodsPrice({ goods, isWeight }: { goods: Goods; isWeight: boolean }) {
  const look = useLook()
  const { secondary, isSimple } = useThemeTones()
  const estimate = isShowEstimatePrice() && describeEstimate(goods)
  const { label, isFlashPrice, price, isWeighed, unit, isUrgent, struck } = describePrice(goods, isWeight)
  const color = isUrgent && !isSimple ? red : secondary
  return (
    <>
      {!!estimate && (
        <Text style={[look.estimate, { color: secondary, borderColor: secondary }]}>{estimate}</Text>
      )}
      <View style={look.prices}>
        {label && (
          <Text style={[look.label, { color: label === '促销价' ? color : secondary }]}>{label}</Text>
        )}
        {isFlashPrice && <Text style={[look.label, { color }]}>秒杀价</Text>}
        <Price amount={price} isWeighed={isWeighed} style={[look.price, { color }]} yuanStyle={look.integer}>
          {unit}
        </Price>
        <Price sign="¥" amount={struck} style={look.struck} />
      </View>
    </>
  )
}

function GroupPrice({ offer, members }: { offer: GroupBuyingOffer; members?: number | null }) {
  const look = useLook()
  const { secondary: color } = useThemeTones()
  return (
    <View>
      <View style={look.prices}>
        <Price
          isShort
          sign="拼团价 ￥"
          amount={offer.groupBuyingPrice}
          style={[look.price, { color }]}
          yuanStyle={look.integer}
        />
        {!!members && <Text style={[look.members, { color, borderColor: color }]}>{members}人团</Text>}
      </View>
      <Price isShort amount={offer.price} style={look.alone} />
    </View>
  )
}

const outlined = { paddingHorizontal: 12, borderWidth: 2, borderRadius: 8, fontSize: 22, lineHeight: 34 }

const useLook = createLook({
  header: { flexDirection: 'row', gap: 24, padding: 32, paddingBottom: 16 },
  picture: { width: 200, height: 200, borderRadius: 16, backgroundColor: 'rgba(0, 0, 0, 0.04)' },
  texts: { flex: 1, justifyContent: 'flex-end', gap: 8 },
  // Clear of the close button.
  chosen: { marginRight: 56, fontSize: 24, lineHeight: 34, color: '#666' },
  estimate: { ...outlined, alignSelf: 'flex-start' },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 10 },
  label: { fontSize: 24 },
  price: { fontSize: 26, fontWeight: 600 },
  integer: { fontSize: 44 },
  struck: { fontSize: 24, color: '#999', textDecorationLine: 'line-through' },
  members: { ...outlined, alignSelf: 'center' },
  alone: { fontSize: 24, color: '#999' },
  name: { fontSize: 28, lineHeight: 40, color: '#111' },
})
