import { Text } from 'react-native'

import { InventoryShowType } from '@/common/enums/product'
import { formatKiloGram } from '@/common/pure/prices'
import { sortSpecificationsByAttributeId } from '@/common/pure/specifications'
import { createLook } from '@/components/look'
import type { Goods } from '@/store/records/goods'

import { ProductsDetailList } from '../blocks/rows/ProductsDetailList'

interface Props {
  goods: Goods
  isWeight: boolean
  onPress: () => void
}

function describeStock({ inventoryShowType, stock, stockTip }: Goods, isWeight: boolean) {
  if (inventoryShowType !== InventoryShowType.Stock) return stockTip
  return stock == null ? undefined : `库存${isWeight ? formatKiloGram(stock) : `${stock}件`}`
}

/** Tells which specification the page shows, and leads to the others. */
export function SpecificationBar({ goods, isWeight, onPress }: Props) {
  const look = useLook()
  const options = [...(goods.specifications ?? [])].sort(sortSpecificationsByAttributeId)
  if (!options.length) return null
  const stock = describeStock(goods, isWeight)
  return (
    <ProductsDetailList title="规格" onClick={onPress}>
      <Text style={look.specification}>{options.map(({ value }) => value ?? '').join('；')}</Text>
      {!!stock && <Text style={look.stock}>{stock}</Text>}
    </ProductsDetailList>
  )
}

const useLook = createLook({
  specification: { fontSize: 26, lineHeight: 40, color: '#222' },
  stock: { marginTop: -8, fontSize: 22, color: '#666' },
})
