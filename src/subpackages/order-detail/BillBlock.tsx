import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { OrderFact } from '@/features/orders/OrderFact'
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
  const [integer = '', fraction] = String(order.payableAmount).split('.')
  return (
    <View style={look.bill}>
      <OrderFact label="下单时间：" value={order.orderCreateTime} />
      {!order.subsiteOrders && <OrderFact label="配送方式：" value={order.deliveryModeName} />}
      <OrderFact label="支付方式：" value={order.payTypeName} />
      {products.some((product) => !product.crossborderProduct) && (
        <OrderFact label="发票信息：" value={getInvoiceText(order)} lines={2} />
      )}
      <OrderFact label="订单备注：" value={order.remark || '无'} />
      <View style={look.line} />
      {getAmountRows(order, isPointsOrder).map((row) => (
        <OrderFact key={row.label} {...row} />
      ))}
      <Text style={look.total}>
        实付款：
        {isPointsOrder ? (
          <Text style={[look.points, { color }]}>
            {getAmountText(order.payableAmount, order.pointPaymentValue)}
          </Text>
        ) : (
          <OrderPrice parts={[integer, fraction]} color={color} />
        )}
      </Text>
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
