import { Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { Stepper } from '@/components/inputs/Stepper'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { LoadFailure } from '@/components/states/LoadFailure'
import { withPointsFrame } from '@/features/points/withPointsFrame'
import { Disabled } from '@/page-shell/disabled'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { VirtualProductCheckout } from '@/store/records/creditShop'

import { PointsPrice } from '../../PointsPrice'
import { getLimitInfo } from './getLimitInfo'
import { useCreditCheckout } from './useCreditCheckout'

type Product = VirtualProductCheckout['product']

/** Where a coupon of the points shop is ordered. */
function CreditShopCheckout() {
  const look = useLook()
  const { checkout: load, quantity, onQuantityChange, submit } = useCreditCheckout()
  const checkout = load.data
  if (load.failed) return <LoadFailure error={load.error} onRetry={load.reload} />
  return (
    <>
      <ScrollArea style={look.grow} contentContainerStyle={look.content} showsVerticalScrollIndicator={false}>
        <View style={look.card}>
          {checkout && <ProductInfo product={checkout.product} />}
          {checkout && (
            <ProductQuantity product={checkout.product} quantity={quantity} onChange={onQuantityChange} />
          )}
        </View>
        <VorlinSupport />
      </ScrollArea>
      <SafeAreaFooter style={look.footer}>
        <View style={look.bar}>
          <View style={look.grow}>
            <Text numberOfLines={1} style={look.label}>
              合计 {checkout && <PointsPrice point={checkout.point} cash={checkout.payableAmount} />}
            </Text>
            <Text style={look.hint}>共计{checkout?.product.quantity ?? 1}件商品</Text>
          </View>
          <ThemeButton
            testID="submit-points-order"
            disabled={!checkout}
            style={look.button}
            onPress={submit.run}
          >
            提交订单
          </ThemeButton>
        </View>
      </SafeAreaFooter>
    </>
  )
}

function ProductInfo({ product: { pics, name, couponServices, point, price } }: { product: Product }) {
  const look = useLook()
  const services = (couponServices ?? []).filter(({ support }) => support).map((service) => service.name)
  return (
    <View style={look.product}>
      <Cover src={pics?.[0]} mode="aspectFill" style={look.picture} />
      <View style={look.texts}>
        <Text numberOfLines={2} style={look.label}>
          {name}
        </Text>
        {services.length > 0 && <Text style={look.hint}>{services.join(' | ')}</Text>}
        <View style={look.grow} />
        <PointsPrice point={point} cash={price} />
      </View>
    </View>
  )
}

function ProductQuantity(props: {
  product: Product
  quantity?: number
  onChange: (quantity: number) => void
}) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const { most, tip } = getLimitInfo(props.product)
  return (
    <View style={look.quantity}>
      <Text style={look.label}>数量</Text>
      {!!tip && (
        <Text style={[look.tip, isSimple && { color: primary, backgroundColor: hexToRgba(primary, 0.05) }]}>
          {tip}
        </Text>
      )}
      <View style={look.grow} />
      <Stepper count={props.quantity} max={most} onChange={props.onChange} />
    </View>
  )
}

const useLook = createLook(
  {
    grow: { flex: 1 },
    content: { flexGrow: 1, justifyContent: 'space-between' },
    card: { margin: 24, paddingHorizontal: 24, borderRadius: 16, backgroundColor: '#fff' },
    product: {
      flexDirection: 'row',
      gap: 24,
      paddingVertical: 24,
      borderBottomWidth: 1,
      borderColor: '#eee',
    },
    picture: { width: 180, height: 180, borderRadius: 12 },
    texts: { flex: 1, gap: 8 },
    label: { fontSize: 28, color: '#000' },
    hint: { fontSize: 22, color: '#999' },
    quantity: { minHeight: 108, flexDirection: 'row', alignItems: 'center', gap: 12 },
    tip: { flexShrink: 1, paddingHorizontal: 8, fontSize: 22, color: '#c0311a' },
    footer: { backgroundColor: '#fff' },
    bar: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16, paddingHorizontal: 32 },
    button: { width: 240, height: 80, fontSize: 28 },
  },
  {
    card: { marginHorizontal: 8, backgroundColor: 'transparent' },
    footer: { borderTopWidth: 2, borderColor: 'rgba(0, 0, 0, 0.1)' },
  },
)

export default withPointsFrame(CreditShopCheckout, [Disabled.Share])
