import { useThemeTones } from '@/components/hooks/useThemeTones'

import {
  CartButtonSizeEnum,
  type CartModeEnum,
  ProductLayoutEnum,
  ProductListLayoutEnum as Layout,
  TitleLayoutEnum,
} from './cardEnums'
import { Product, type ShelfProduct } from './Product'
import { Shelf, type ShelfProps } from './Shelf'

export interface ProductListProps<Goods> extends ShelfProps<Goods> {
  /** Values of `ControllerEnum`. */
  controller?: string[] | null
  onProductClick?: (good: Goods) => void
  onAddCartClick?: (good: Goods) => void
  titleConfig?: { textAlign?: string | null; fontWeight?: string | null }
  cartConfig?: { mode?: CartModeEnum; buttonColor?: string | null; buttonText?: string | null }
  priceConfig?: { priceColor?: string | null; marketPriceColor?: string | null }
  /** The width of a picture to its height. */
  ratio?: number | null
  showCountdownToSale?: boolean
}

export function getCartSize(layout: Layout) {
  if (layout === Layout.LineOfThree || layout === Layout.ScrollX) return CartButtonSizeEnum.Small
  return layout === Layout.Card ? CartButtonSizeEnum.Large : CartButtonSizeEnum.Normal
}

/** A shelf of the usual product cards. */
export function ProductList<Goods extends ShelfProduct>({
  layout = Layout.Card,
  controller,
  onProductClick,
  onAddCartClick,
  titleConfig,
  cartConfig,
  priceConfig,
  ratio,
  showCountdownToSale,
  ...shelf
}: ProductListProps<Goods>) {
  const { secondary } = useThemeTones()
  return (
    <Shelf {...shelf} layout={layout}>
      {(good) => (
        <Product
          good={good}
          controller={controller ?? []}
          productListLayout={layout}
          layout={layout === Layout.List ? ProductLayoutEnum.List : ProductLayoutEnum.Card}
          boldTitle={titleConfig?.fontWeight === 'bold'}
          titleLayout={titleConfig?.textAlign === 'center' ? TitleLayoutEnum.Column : TitleLayoutEnum.Row}
          cartMode={cartConfig?.mode}
          cartText={cartConfig?.buttonText || undefined}
          cartColor={cartConfig?.buttonColor || secondary}
          cartSize={getCartSize(layout)}
          priceColor={priceConfig?.priceColor || secondary}
          marketColor={priceConfig?.marketPriceColor || '#999'}
          ratio={ratio || 1}
          showCountdownToSale={showCountdownToSale}
          onClick={onProductClick}
          onCartClick={onAddCartClick}
        />
      )}
    </Shelf>
  )
}
