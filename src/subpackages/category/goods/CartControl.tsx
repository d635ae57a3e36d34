import { Pressable, View } from 'react-native'

import { ProductPricingType } from '@/common/enums/product'
import { Stepper } from '@/components/inputs/Stepper'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { Id } from '@/services/client'
import type { ProductCard } from '@/services/goods/productCard'
import { getImageUrlByGlobal } from '@/store/theme'

import { getMaxQuantity, getMinimum } from './quantityRules'

export interface CartControlProps {
  product: ProductCard
  /** What the cart holds of it: pieces, or grams. */
  quantity?: number | null
  /** It is on its way into the cart. */
  isAdding: boolean
  onAddToCart: (goodsId: Id, quantity: number) => void
  onChangeQuantity: (product: ProductCard, quantity: number) => void
}

/** Adds the least that can be bought, and is a stepper from then on. */
export function CartControl(props: CartControlProps) {
  const look = useLook()
  const Control = props.product.productType === ProductPricingType.Weight ? WeightControl : PieceControl
  return (
    <View style={look.control}>
      <Control {...props} />
    </View>
  )
}

function PieceControl({ product, quantity, isAdding, onAddToCart, onChangeQuantity }: CartControlProps) {
  const look = useLook()
  const { goodsMvo } = product
  if (quantity && !isAdding)
    return (
      <Stepper
        min={0}
        max={getMaxQuantity(goodsMvo)}
        count={quantity}
        onChange={(next) => onChangeQuantity(product, next)}
      />
    )
  return (
    <Pressable
      role="button"
      aria-label={`加入购物车：${product.name}`}
      style={look.add}
      onPress={() => onAddToCart(goodsMvo.id, getMinimum(goodsMvo))}
    >
      <ImagePlus src={getImageUrlByGlobal('icon_add.png')} style={look.addIcon} />
    </Pressable>
  )
}

function WeightControl({ product, quantity, isAdding, onAddToCart, onChangeQuantity }: CartControlProps) {
  const look = useLook()
  const { id, stock, stepValue, displayUnit } = product.goodsMvo
  const minimum = getMinimum(product.goodsMvo)
  const unit = displayUnit?.toLowerCase() ?? ''
  const isUnit = unit !== 'g'
  if (quantity && quantity >= minimum && !isAdding)
    return (
      <Stepper
        min={0}
        max={stock ?? Infinity}
        count={quantity}
        stepper={stepValue || undefined}
        weight={{ type: ProductPricingType.Weight, unit, isUnit, quantity }}
        onChange={(next) => onChangeQuantity(product, next)}
      />
    )
  return (
    <ThemeButton style={look.least} onPress={() => onAddToCart(id, minimum)}>
      {`${isUnit ? minimum / 1000 : minimum}${unit}起购`}
    </ThemeButton>
  )
}

const useLook = createLook({
  control: { marginLeft: 'auto' },
  add: { margin: -20, padding: 20 },
  addIcon: { width: 44, height: 44 },
  least: { minHeight: 48, paddingHorizontal: 16, fontSize: 22 },
})
