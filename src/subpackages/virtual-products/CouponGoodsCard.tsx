import { Pressable, Text, View } from 'react-native'

import { ConsumeChannel, ConsumeChannelValue } from '@/common/enums/coupon'
import { getCouponValueTypeName } from '@/common/pure/couponTexts'
import { toCamel } from '@/common/pure/texts'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Price } from '@/components/texts/Price'
import { OrderPrice } from '@/features/orders/OrderPrice'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { VirtualCategoryProduct } from '@/services/goods/virtualCategory'
import { getImageUrlByGlobal } from '@/store/theme'

/** A ticket with a notch in either edge, where its picture could be torn off. */
export function CouponGoodsCard({ product }: { product: VirtualCategoryProduct }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const { productId, defaultGoodsId: goodsId, pic, name, salesPrice: prices } = product
  const marketPrice = Number(prices?.marketPrice) || 0
  const open = () =>
    appRouter.navigateTo({ url: pageUrl('/subpackages/product-detail/index', { productId, goodsId }) })
  return (
    <Pressable role="link" accessible={false} style={look.card} onPress={open}>
      <Cover src={pic} placeholder="default-product-img.png" style={look.picture} />
      <View style={look.texts}>
        <Text numberOfLines={2} style={look.name}>
          <KindLabel coupon={product.virtualProductCouponInfo} color={primary} />
          {name}
        </Text>
        <View style={look.bottom}>
          <View style={look.prices}>
            <OrderPrice amount={prices?.salesPrice} color={primary} />
            {marketPrice > 0 && <Price amount={marketPrice} sign="¥" style={look.marketPrice} />}
          </View>
          <ThemeButton style={look.button} onPress={open}>
            抢购
          </ThemeButton>
        </View>
      </View>
      <View style={[look.notch, look.topNotch]} />
      <View style={[look.notch, look.bottomNotch]} />
    </Pressable>
  )
}

/** The kind of coupon, and where it is used. */
function KindLabel({
  coupon,
  color,
}: {
  coupon: VirtualCategoryProduct['virtualProductCouponInfo']
  color?: string
}) {
  const look = useLook()
  const type = getCouponValueTypeName(coupon?.couponType)
  const channel =
    coupon?.consumeChannel !== ConsumeChannel.Parking && ConsumeChannelValue[toCamel(coupon?.consumeChannel)]
  if (!type && !channel) return null
  return (
    <View style={look.labelPlace}>
      <View style={[look.label, { borderColor: color, backgroundColor: color }]}>
        {!!type && <Text style={look.type}>{type}</Text>}
        {!!channel && (
          <>
            <ImagePlus src={getImageUrlByGlobal('icon_coupon_radius.png')} style={look.curve} />
            <Text style={[look.channel, { color }]}>{channel}</Text>
          </>
        )}
      </View>
    </View>
  )
}

const useLook = createLook(
  {
    card: {
      flexDirection: 'row',
      gap: 32,
      marginTop: 20,
      marginHorizontal: 24,
      padding: 20,
      borderRadius: 16,
      backgroundColor: '#fff',
      overflow: 'hidden',
    },
    picture: { width: 180, height: 180, borderRadius: 12, backgroundColor: '#f6f6f6' },
    texts: { flex: 1, justifyContent: 'space-between', gap: 12, paddingVertical: 4 },
    name: { fontSize: 28, lineHeight: 44, fontWeight: 500, color: '#000000' },
    labelPlace: { paddingRight: 10 },
    label: { flexDirection: 'row', borderWidth: 1, borderRadius: 6, overflow: 'hidden' },
    type: { paddingHorizontal: 8, fontSize: 20, lineHeight: 30, color: '#fff' },
    curve: { width: 10, height: 30 },
    channel: { paddingLeft: 2, paddingRight: 8, fontSize: 20, lineHeight: 30, backgroundColor: '#fff' },
    bottom: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    prices: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 10 },
    marketPrice: { fontSize: 22, color: '#999999', textDecorationLine: 'line-through' },
    button: { minWidth: 124, minHeight: 56, fontSize: 26 },
    notch: {
      position: 'absolute',
      left: 204,
      width: 24,
      height: 24,
      borderRadius: 12,
      backgroundColor: '#f6f6f6',
    },
    topNotch: { top: -12 },
    bottomNotch: { bottom: -12 },
  },
  {
    card: { borderWidth: 1, borderColor: '#000000', borderRadius: 8, backgroundColor: 'transparent' },
    notch: { display: 'none' },
  },
)
