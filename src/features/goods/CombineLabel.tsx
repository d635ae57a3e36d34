import { Text } from 'react-native'

import { ProductPricingType } from '@/common/enums/product'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { scaled, useWindow } from '@/platform/window'

interface Props {
  productType?: ProductPricingType
  /** In design pixels. */
  fontSize?: number
  fontColor?: string
}

/** The tag before the name of goods that are sold as a set. */
export function CombineLabel({ productType, fontSize = 24, fontColor }: Props) {
  const { primary } = useThemeTones()
  const { width } = useWindow()
  const color = fontColor ?? primary
  if (productType !== ProductPricingType.Combine) return null
  return (
    <Text style={{ color, fontSize: scaled(fontSize, width), marginRight: scaled(8, width) }}>[组合]</Text>
  )
}
