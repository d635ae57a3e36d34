import type { ReactNode } from 'react'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { getTitleAlignment, type ShelfSettings, toCartMode, usualParts } from '@/design/shared/shelf/settings'
import type { ShelfProduct } from '@/features/goods/card/Product'
import { ProductList } from '@/features/goods/card/ProductList'
import { useSidePadding, VisualWrapper } from '@/features/goods/card/VisualWrapper'

interface Props<Goods> {
  settings: ShelfSettings & { showCountdownToSale?: boolean }
  goods: Goods[]
  foot?: ReactNode
  onOpen: (goods: Goods) => void
  onBuy: (goods: Goods) => void
}

/** The usual product cards, as the operator has set them. Without goods there is not even a background. */
export function ProductShelf<Goods extends ShelfProduct>({
  settings,
  goods,
  foot,
  onOpen,
  onBuy,
}: Props<Goods>) {
  const { layout, style, card, controller = usualParts, buyStyle, showCountdownToSale } = settings
  const padding = useSidePadding(style)
  const { primary } = useThemeTones()
  if (goods.length === 0) return null
  return (
    <VisualWrapper {...style}>
      <ProductList
        goods={goods}
        layout={layout}
        wrapperHorizontalPadding={padding}
        appendCardStyle={card?.style}
        controller={controller}
        titleConfig={{
          textAlign: getTitleAlignment(settings),
          fontWeight: String(card?.title?.style?.fontWeight),
        }}
        cartConfig={{
          mode: toCartMode(buyStyle),
          buttonText: card?.addToCartButton?.text,
          buttonColor: card?.addToCartButton?.style?.backgroundColor || primary,
        }}
        priceConfig={{
          priceColor: card?.price?.style?.color,
          marketPriceColor: card?.marketPrice?.style?.color,
        }}
        ratio={card?.ratio}
        showCountdownToSale={showCountdownToSale}
        onProductClick={onOpen}
        onAddCartClick={onBuy}
      />
      {foot}
    </VisualWrapper>
  )
}
