import { Text, View } from 'react-native'

import { createLook } from '@/components/look'

import { BlockSheet } from './rows/BlockSheet'
import { DetailText, ProductsDetailList } from './rows/ProductsDetailList'
import { useRowSheet } from './rows/useRowSheet'

interface Props {
  params?: { title?: string | null; value?: string | null }[] | null
}

export function ProductDetailParameters({ params }: Props) {
  const look = useLook()
  const sheet = useRowSheet()
  if (!params) return null
  return (
    <>
      <ProductsDetailList title="参数" line="above" onClick={sheet.toggle}>
        <DetailText>
          {params.map(({ title, value }) => `${title ?? ''} ${value ?? ''};`).join(' ')}
        </DetailText>
      </ProductsDetailList>
      <BlockSheet title="参数" visible={sheet.visible} onClose={sheet.close}>
        <View style={look.table}>
          {params.map(({ title, value }, index) => (
            <View key={index} style={look.row}>
              <Text style={look.title}>{title}</Text>
              <Text style={look.value}>{value}</Text>
            </View>
          ))}
        </View>
      </BlockSheet>
    </>
  )
}

const useLook = createLook({
  table: { minHeight: 840, paddingHorizontal: 32 },
  row: {
    minHeight: 104,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: '#eee',
  },
  title: { width: 200, paddingRight: 16, fontSize: 26, color: '#888' },
  value: { flex: 1, fontSize: 26, color: '#111' },
})
