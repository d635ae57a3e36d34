import {
  CartModeEnum,
  ControllerEnum,
  ProductListLayoutEnum as Layout,
} from '@/features/goods/card/cardEnums'
import { ProductList } from '@/features/goods/card/ProductList'
import { pxTransform, VisualWrapper } from '@/features/goods/card/VisualWrapper'
import { showToast } from '@/platform/overlays/toast'

import { products } from './samples'

const PADDING = 24

const shelves = [
  { layout: Layout.LineOfTwo, goods: products.slice(0, 4), mode: CartModeEnum.AddIcon },
  { layout: Layout.LineOfThree, goods: products, mode: CartModeEnum.CartIcon },
  { layout: Layout.ScrollX, goods: products, mode: CartModeEnum.RadiusButton, textAlign: 'center' },
  { layout: Layout.List, goods: products, mode: CartModeEnum.RadiusButton },
  { layout: Layout.Card, goods: products.slice(1, 2), mode: CartModeEnum.RectButton, ratio: 1.6 },
]

/** The five layouts of a shelf. */
export function Products() {
  return shelves.map(({ mode, textAlign, ...shelf }) => (
    <VisualWrapper key={shelf.layout} paddingTop={PADDING} paddingLeft={PADDING} paddingRight={PADDING}>
      <ProductList
        {...shelf}
        wrapperHorizontalPadding={pxTransform(2 * PADDING)}
        appendCardStyle={{ borderRadius: 16 }}
        controller={Object.values(ControllerEnum)}
        titleConfig={{ textAlign }}
        cartConfig={{ mode }}
        showCountdownToSale
        onProductClick={() => showToast({ title: '打开商品' })}
        onAddCartClick={() => showToast({ title: '点了购买' })}
      />
    </VisualWrapper>
  ))
}
