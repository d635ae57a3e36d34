import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'
import { ifHigher } from '@/features/goods/priceRules'
import { RNProductWatermark } from '@/features/goods/RNProductWatermark'
import { appRouter } from '@/platform/navigation/appRouter'
import type { GroupBuyingProduct } from '@/services/promotions/groupBuying'

import { offerUrl } from './offerUrl'

export function GroupBuyingListItem(offer: GroupBuyingProduct) {
  const { name, picUrl, originPictureUrl, price, salesPrice, groupBuyingNum, couponType } = offer
  const look = useLook()
  const { accent, primary, secondary } = useThemeTones()
  const onClick = () => appRouter.navigateTo({ url: offerUrl(offer) })

  return (
    <Pressable role="link" accessible={false} style={look.item} onPress={onClick}>
      <RNProductWatermark pictureUrl={originPictureUrl || picUrl} style={look.thumbnail} />
      <View style={look.content}>
        <Text numberOfLines={2} style={look.title}>
          {!!couponType && (
            <Text style={[look.couponType, { backgroundColor: primary }]}>
              {`\u00a0${couponType === '优惠券礼包' ? '组合券包' : couponType}\u00a0`}
            </Text>
          )}
          {`\u00a0\u00a0${name ?? ''}`}
        </Text>
        {!!groupBuyingNum && (
          <Text style={[look.tag, { color: accent, backgroundColor: hexToRgba(accent, 0.1) }]}>
            {groupBuyingNum}人团
          </Text>
        )}
        <View style={look.bottom}>
          <View style={look.prices}>
            <Price
              isShort
              amount={price}
              style={[look.price, { color: secondary }]}
              yuanStyle={look.integer}
            />
            <Price isShort amount={ifHigher(salesPrice, price)} style={look.salesPrice} />
          </View>
          <ThemeButton type="primary" style={look.button} onPress={onClick}>
            马上拼
          </ThemeButton>
        </View>
      </View>
    </Pressable>
  )
}

const useLook = createLook(
  {
    item: { flexDirection: 'row', gap: 24, marginBottom: 2, padding: 32, backgroundColor: '#fff' },
    thumbnail: { width: 200, height: 200, borderRadius: 16, backgroundColor: '#f6f6f6' },
    content: { flex: 1, gap: 12 },
    title: { fontSize: 28, lineHeight: 40, color: '#333' },
    couponType: { borderRadius: 6, fontSize: 22, color: '#fff' },
    tag: { alignSelf: 'flex-start', paddingHorizontal: 12, borderRadius: 6, fontSize: 22, lineHeight: 36 },
    bottom: { marginTop: 'auto', flexDirection: 'row', alignItems: 'center' },
    prices: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 10 },
    price: { fontSize: 24 },
    integer: { fontSize: 36, fontWeight: 700 },
    salesPrice: { fontSize: 22, color: '#999999', textDecorationLine: 'line-through' },
    button: { minWidth: 128, minHeight: 48, fontSize: 24 },
  },
  { item: { backgroundColor: 'transparent' } },
)
