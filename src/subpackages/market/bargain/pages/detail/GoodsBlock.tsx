import { Text, View } from 'react-native'

import { BargainActivityExecuteStatus as Phase } from '@/common/enums/bargain'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'
import { BargainBanner, bargainWords } from '@/design/promotions/bargainActivity/BargainBanner'
import { RNProductWatermark } from '@/features/goods/RNProductWatermark'
import type { ShelfBargain } from '@/services/promotions/bargain'
import { getImageUrlByGlobal } from '@/store/theme'

/** What is bargained for, until when, and how far down its price can go. */
export function GoodsBlock({ activity }: { activity: ShelfBargain }) {
  const look = useLook()
  const { accent } = useThemeTones()
  const { bargainGoods: goods, startTime, endTime, executeStatus } = activity
  const isTimed = !!startTime && !!endTime && executeStatus !== Phase.ComPlete
  return (
    <View style={look.block}>
      <View>
        <RNProductWatermark
          pictureUrl={goods?.pictureUrl || getImageUrlByGlobal('icon_parking_invoice_empty.png')}
          watermarkConfig={goods?.watermarkJson}
          style={look.picture}
        />
        {isTimed && <BargainBanner period={activity} />}
      </View>
      <View style={look.texts}>
        <View style={look.prices}>
          <Text style={[look.tag, { backgroundColor: accent }]}>{bargainWords.tag}</Text>
          <Price amount={goods?.price} style={[look.price, { color: accent }]} yuanStyle={look.yuan} />
          {Number(goods?.originalPrice) > Number(goods?.price) && (
            <Price amount={goods?.originalPrice} style={look.formerPrice} />
          )}
          {!!goods?.remainingQuantity && <Text style={look.stock}>仅剩{goods.remainingQuantity}份</Text>}
        </View>
        <Text role="heading" style={look.name}>
          {goods?.productName ?? activity.name}
        </Text>
      </View>
    </View>
  )
}

const useLook = createLook(
  {
    block: { backgroundColor: '#fff' },
    picture: { width: 750, height: 620, backgroundColor: '#f6f6f6' },
    texts: { gap: 16, paddingTop: 24, paddingBottom: 32, paddingHorizontal: 32 },
    prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16 },
    tag: {
      paddingHorizontal: 12,
      borderRadius: 6,
      overflow: 'hidden',
      fontSize: 22,
      lineHeight: 36,
      color: '#fff',
    },
    price: { fontSize: 30, fontWeight: 700 },
    yuan: { fontSize: 52 },
    formerPrice: { fontSize: 26, color: '#999', textDecorationLine: 'line-through' },
    stock: { marginLeft: 'auto', fontSize: 24, color: '#999' },
    name: { fontSize: 34, lineHeight: 48, fontWeight: 'bold', color: '#000' },
  },
  { block: { backgroundColor: 'transparent' } },
)
