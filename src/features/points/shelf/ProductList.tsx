/*
 * Turns the settings of a points shelf into a shared `Shelf` whose cards are each drawn by
 * `CreditProduct`. The props that are not picked out here go on to `Shelf` unchanged, while the
 * settings of title, cart and price are translated for the card. Taps go back to the caller
 * through the two callbacks.
 */
import { type CartModeEnum, TextAlignEnum } from '@/features/goods/card/cardEnums'
import { getCartSize } from '@/features/goods/card/ProductList'
import { Shelf, type ShelfProps } from '@/features/goods/card/Shelf'
import { phonePlatform } from '@/platform/phonePlatform'
import type { CreditProductItem } from '@/services/points/creditShop'

import {
  CreditProductLayoutEnum,
  CreditTitleLayoutEnum,
  ProductListLayoutEnum as Layout,
} from './creditEnums'
import { CreditProduct } from './CreditProduct'

interface Props extends Pick<
  ShelfProps<CreditProductItem>,
  'goods' | 'wrapperHorizontalPadding' | 'appendCardStyle'
> {
  /**
   * `Products` hands the showcase to `Showcases` before it gets here, so the type rules that
   * layout out.
   */
  layout: Exclude<Layout, Layout.Showcase>
  controller: string[]
  /**
   * Only an exact "center" puts the price above the button, and only "bold" makes the title bold.
   */
  titleConfig: { textAlign: string; fontWeight: string }
  cartConfig: { mode: CartModeEnum; buttonColor?: string; buttonText: string }
  priceConfig: { priceColor?: string; marketPriceColor?: string }
  ratio: number
  pagesType: string
  pageType?: string
  onProductClick: (good: CreditProductItem) => void
  onAddCartClick: (good: CreditProductItem) => void
}

/**
 * Layouts that are not listed count as one column. On Android two columns give each card a slack
 * of 2 / 2 = 1 point.
 */
const columns: Partial<Record<Layout, number>> = { [Layout.LineOfTwo]: 2, [Layout.LineOfThree]: 3 }

/** The points that a row leaves free, since Android rounds widths up. */
const ROW_SLACK = phonePlatform === 'android' ? 2 : 0

/** A shelf of points cards. */
export function ProductList({
  layout,
  controller,
  titleConfig,
  cartConfig,
  priceConfig,
  ratio,
  pagesType,
  pageType,
  onProductClick,
  onAddCartClick,
  ...shelf
}: Props) {
  // `Shelf` and `getCartSize` take the layout as a bare number, which works because both enums
  // share their numbers: `LineOfTwo` has to stay 1.
  const shelfLayout: number = layout
  return (
    <Shelf
      {...shelf}
      layout={shelfLayout}
      slack={ROW_SLACK / (columns[layout] ?? 1)}
      stripCardWidth={130}
      inTwoStacks={pagesType === 'default' || (layout === Layout.LineOfTwo && !!pageType)}
    >
      {(good) => (
        <CreditProduct
          good={good}
          layout={layout === Layout.List ? CreditProductLayoutEnum.List : CreditProductLayoutEnum.Card}
          cardLayout={layout}
          controller={controller}
          titleLayout={
            titleConfig.textAlign === TextAlignEnum.Center
              ? CreditTitleLayoutEnum.Column
              : CreditTitleLayoutEnum.Row
          }
          boldTitle={titleConfig.fontWeight === 'bold'}
          cartMode={cartConfig.mode}
          cartText={cartConfig.buttonText}
          cartColor={cartConfig.buttonColor}
          cartSize={getCartSize(shelfLayout)}
          priceColor={priceConfig.priceColor}
          marketColor={priceConfig.marketPriceColor}
          ratio={ratio}
          pagesType={pagesType}
          onClick={onProductClick}
          onCartClick={onAddCartClick}
        />
      )}
    </Shelf>
  )
}
