import { View } from 'react-native'

import { ProductPricingType } from '@/common/enums/product'
import { createLook } from '@/components/look'

import { BlockSheet } from './rows/BlockSheet'
import { DetailLine, ProductsDetailList } from './rows/ProductsDetailList'
import { ServiceIcon } from './rows/ServiceIcon'
import { ServiceMark } from './rows/ServiceMark'
import { SheetNote } from './rows/SheetNote'
import { useRowSheet } from './rows/useRowSheet'

interface Props {
  productType?: ProductPricingType
  weightProductArticle?: string | null
}

const generalPromises = [
  { title: '七天无理由', explain: '支持7天无理由退货' },
  { title: '正品保障', explain: '保证正品,假一赔十' },
]

/** What the mall promises of everything that it ships. */
export function ProductsDetailServiceControl({ productType, weightProductArticle }: Props) {
  const look = useLook()
  const sheet = useRowSheet()
  const isWeight = productType === ProductPricingType.Weight
  const promises = isWeight ? [{ title: '重量不足补差价', explain: weightProductArticle }] : generalPromises
  return (
    <>
      <ProductsDetailList title="服务" onClick={sheet.toggle}>
        <DetailLine>
          {promises.map(({ title }) => (
            <ServiceMark key={title} text={title} />
          ))}
        </DetailLine>
      </ProductsDetailList>
      <BlockSheet title="服务" visible={sheet.visible} onClose={sheet.close}>
        <View style={look.promises}>
          {promises.map(({ title, explain }) => (
            <SheetNote key={title} title={title} text={explain} icon={<ServiceIcon />} hasLine={!isWeight} />
          ))}
        </View>
      </BlockSheet>
    </>
  )
}

const useLook = createLook({ promises: { minHeight: 840 } })
