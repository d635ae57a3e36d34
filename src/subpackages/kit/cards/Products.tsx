/*
 * Draws the sample products as shelves that differ in layout and cart button. The `shelves` table
 * holds what varies, and the component lays it over the settings that are the same for each shelf.
 * Taps only show a toast.
 */
import {
  CartModeEnum,
  ControllerEnum,
  ProductListLayoutEnum as Layout,
} from '@/features/goods/card/cardEnums'
import { ProductList } from '@/features/goods/card/ProductList'
import { useSidePadding, VisualWrapper } from '@/features/goods/card/VisualWrapper'
import { showToast } from '@/platform/overlays/toast'

import { products } from './samples'

/**
 * Used twice, as the wrapper's own padding and as the input of `useSidePadding`, so the width the
 * list reckons with can't drift from the frame drawn around it.
 */
const frame = { paddingTop: 24, paddingLeft: 24, paddingRight: 24 }

/**
 * `layout` is also the React key, so no two rows may share one. `slice(1, 2)` leaves a single
 * product, the second sample.
 */
const shelves = [
  { layout: Layout.LineOfTwo, goods: products.slice(0, 4), mode: CartModeEnum.AddIcon },
  { layout: Layout.LineOfThree, goods: products, mode: CartModeEnum.CartIcon },
  { layout: Layout.ScrollX, goods: products, mode: CartModeEnum.RadiusButton, textAlign: 'center' },
  { layout: Layout.List, goods: products, mode: CartModeEnum.RadiusButton },
  { layout: Layout.Card, goods: products.slice(1, 2), mode: CartModeEnum.RectButton, ratio: 1.6 },
]

/** The five layouts of a shelf. */
export function Products() {
  const padding = useSidePadding(frame)
  // `mode` and `textAlign` are taken out because they belong inside nested configs. The rest, such
  // as `ratio`, goes straight to the list, and a shelf without `textAlign` passes undefined.
  return shelves.map(({ mode, textAlign, ...shelf }) => (
    <VisualWrapper key={shelf.layout} {...frame}>
      <ProductList
        {...shelf}
        wrapperHorizontalPadding={padding}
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
