import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Fact } from '@/components/texts/Fact'
import { OrderPrice } from '@/features/orders/OrderPrice'
import { isPointsProduct } from '@/features/orders/orderRules'

import { getAmountRows, getAmountText, getInvoiceText } from './orderTexts'
import { getAllProducts, type ShownOrder } from './shownOrder'

/** The terms of the order, and how its amount comes about. */
export function BillBlock({ order }: { order: ShownOrder }) {
  const look = useLook()
  const { secondary: color } = useThemeTones()
  const products = getAllProducts(order)
  const isPointsOrder = products.some(isPointsProduct)
  return (
    <View style={look.bill}>
      <Fact isBill label="下单时间：">
        {order.orderCreateTime}
      </Fact>
      {!order.subsiteOrders && (
        <Fact isBill label="配送方式：">
          {order.deliveryModeName}
        </Fact>
      )}
      <Fact isBill label="支付方式：">
        {order.payTypeName}
      </Fact>
      {products.some((product) => !product.crossborderProduct) && (
        <Fact isBill label="发票信息：" lines={2}>
          {getInvoiceText(order)}
        </Fact>
      )}
      <Fact isBill label="订单备注：">
        {order.remark || '无'}
      </Fact>
      <View style={look.line} />
      {getAmountRows(order, isPointsOrder).map(({ label, value }) => (
        <Fact key={label} isBill label={label}>
          {value}
        </Fact>
      ))}
      {(isPointsOrder || order.payableAmount != null) && (
        <Text style={look.total}>
          实付款：
          {isPointsOrder ? (
            <Text style={[look.points, { color }]}>
              {getAmountText(order.payableAmount, order.pointPaymentValue)}
            </Text>
          ) : (
            <OrderPrice amount={order.payableAmount} color={color} />
          )}
        </Text>
      )}
    </View>
  )
}

const useLook = createLook(
  {
    bill: { gap: 20, padding: 32, borderTopWidth: 20, borderTopColor: '#f6f6f6', backgroundColor: '#fff' },
    line: { height: 1, marginVertical: 8, backgroundColor: '#eee' },
    total: { fontSize: 26, color: '#000', textAlign: 'right' },
    points: { fontSize: 32, fontWeight: 500 },
  },
  {
    bill: { borderTopWidth: 1, borderTopColor: '#000', backgroundColor: 'transparent' },
    line: { backgroundColor: '#000' },
  },
)
