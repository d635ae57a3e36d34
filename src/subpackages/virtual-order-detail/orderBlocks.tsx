import { Text, View } from 'react-native'

import { isHtmlEmpty, isRichText } from '@/common/pure/markup'
import { QRCode } from '@/components/codes/QRCode'
import { createLook } from '@/components/look'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { PartFailure } from '@/components/states/PartFailure'
import { Fact } from '@/components/texts/Fact'
import { CouponPurchase } from '@/features/goods/couponProduct/CouponPurchase'
import { OrderPicture } from '@/features/orders/OrderPicture'
import { OrderPrice } from '@/features/orders/OrderPrice'
import { isExchange } from '@/features/virtual-goods/orderActions'
import type { VirtualOrderRecord } from '@/services/virtual-goods/virtualOrder'
import { useStore } from '@/store/store'

import { Block } from './Block'
import { getCouponPurchaseData, listFacts } from './orderTexts'
import { useOrderCode } from './useOrderCode'

interface Props {
  order: VirtualOrderRecord
}

export function OrderedProduct({ order: { orderProduct: product, totalAmount, pointDeduction } }: Props) {
  const look = useLook()
  const services = (product?.couponServices ?? []).filter(({ support }) => support).map(({ name }) => name)
  const costsMoney = Number(totalAmount) > 0
  return (
    <View style={look.product}>
      <OrderPicture src={product?.picUrl} />
      <View style={look.texts}>
        <Text numberOfLines={1} style={look.name}>
          {product?.name}
        </Text>
        <Text style={look.aside}>{services.join(' ')}</Text>
        <View style={look.priceLine}>
          <Text style={look.name}>
            {costsMoney && <OrderPrice amount={product?.price} />}
            {Number(pointDeduction) > 0 && `${costsMoney ? '+' : ''}${product?.point ?? 0}积分`}
          </Text>
          <Text style={look.aside}>{`x${product?.quantity ?? 0}`}</Text>
        </View>
      </View>
    </View>
  )
}

export function OrderCode({ order }: Props) {
  const look = useLook()
  const { code, retry } = useOrderCode(order.orderId)
  if (retry) return <PartFailure text="订单二维码加载失败" onRetry={retry} />
  if (!code) return null
  return (
    <View style={look.code}>
      <Text style={look.name}>订单二维码</Text>
      <QRCode value={code} size={280} errorCorrectLevel="M" typeNumber={2} />
    </View>
  )
}

/** An operator's text, which may be markup. */
export function OperatorText({ content }: { content: string }) {
  const look = useLook()
  return isRichText(content) ? (
    <RichTextPlus nodes={content} space="nbsp" />
  ) : (
    <Text style={look.plain}>{content}</Text>
  )
}

export function ExchangeRules({ order }: Props) {
  const content = order.items?.[0]?.product?.useRuleContent
  if (!isExchange(order) || !content || isHtmlEmpty(content)) return null
  return (
    <Block title="使用说明">
      <OperatorText content={content} />
    </Block>
  )
}

/** Coupons of several kinds have no notes in common. */
export function PurchaseNotes({ order }: Props) {
  const look = useLook()
  const [group, another] = order.items?.[0]?.coupons ?? []
  if (!group || another) return null
  return (
    <Block>
      <CouponPurchase title="使用须知" couponPurchaseData={getCouponPurchaseData(group)} style={look.notes} />
    </Block>
  )
}

export function OrderFacts({ order }: Props) {
  const mobile = useStore((state) => state.member.entity?.mobile)
  return (
    <Block title="订单详情">
      {listFacts(order, mobile).map(([label, value]) => (
        <Fact key={label} isBill label={label}>
          {value}
        </Fact>
      ))}
    </Block>
  )
}

const useLook = createLook({
  product: { flexDirection: 'row', gap: 20 },
  texts: { flex: 1, gap: 8 },
  name: { fontSize: 28, fontWeight: 500, color: '#000000' },
  aside: { fontSize: 24, color: '#999999' },
  priceLine: {
    marginTop: 'auto',
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
  },
  code: { alignItems: 'center', gap: 16, paddingTop: 28, borderTopWidth: 1, borderTopColor: '#eeeeee' },
  plain: { fontSize: 22, lineHeight: 36, color: '#666666' },
  notes: { paddingHorizontal: 0, paddingVertical: 0, backgroundColor: 'transparent' },
})
