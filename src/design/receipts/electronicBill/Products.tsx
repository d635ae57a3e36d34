import { Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { yuanText } from '@/features/receipts/yuanText'
import type { PosReceiptProduct } from '@/services/receipts/posReceipt'

import { FirstRows, Line, Section } from './rows'

export function Products({ products }: { products?: PosReceiptProduct[] | null }) {
  const look = useLook()
  if (!products?.length) return null
  return (
    <Section title="商品信息">
      <View style={look.row}>
        <Text style={[look.faint, look.product]}>商品/编号</Text>
        <Text style={[look.faint, look.count]}>数量</Text>
        <Text style={[look.faint, look.amount]}>单价</Text>
        <Text style={[look.faint, look.amount]}>金额</Text>
      </View>
      <Line />
      <FirstRows>
        {drawRows(products, ({ id, productName, productCode, num, amount, actualPrice, discount }) => (
          <View key={id} style={look.row}>
            <View style={look.product}>
              <Text numberOfLines={2} style={look.text}>
                {productName}
              </Text>
              <Text style={look.faint}>{productCode}</Text>
            </View>
            <Text style={[look.text, look.count]}>{num}</Text>
            <Text style={[look.text, look.amount]}>{yuanText(amount)}</Text>
            <View>
              <Text style={[look.text, look.amount]}>{yuanText(actualPrice)}</Text>
              {discount ? <Text style={look.discount}>折扣{discount}</Text> : null}
            </View>
          </View>
        ))}
      </FirstRows>
    </Section>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', gap: 8 },
  text: { fontSize: 25, color: '#000' },
  faint: { fontSize: 23, color: '#888' },
  product: { flex: 1, gap: 4 },
  count: { minWidth: 60, textAlign: 'center' },
  amount: { minWidth: 136, textAlign: 'right' },
  discount: {
    alignSelf: 'flex-end',
    marginTop: 6,
    paddingHorizontal: 8,
    borderRadius: 4,
    fontSize: 20,
    color: '#e5533d',
    backgroundColor: '#fdeeea',
  },
})
