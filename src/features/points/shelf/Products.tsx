/*
 * Filters the offers by the sold-out setting, fills in defaults for what the operator left open,
 * and picks one of two displays. The showcase layout goes to `Showcases`; the others get a
 * `ProductList`, with the filter header above it when `pageType` is set. Tapping a card opens its
 * details, and the cart button runs the purchase. Filter choices are not kept here but pass
 * through from the host to the header.
 */
import { useAction } from '@/components/hooks/useAction'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { CartModeEnum, TextAlignEnum } from '@/features/goods/card/cardEnums'
import { useSidePadding, VisualWrapper } from '@/features/goods/card/VisualWrapper'
import { OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'
import type { CreditProductItem } from '@/services/points/creditShop'
import { onBuy } from '@/session/checkout/buy'
import { getCurrentSubsite } from '@/store/selectors'

import { ProductListLayoutEnum } from './creditEnums'
import { filterSoldOut } from './creditRules'
import { FilterHeader, type FilterHeaderProps } from './header/FilterHeader'
import { ProductList } from './ProductList'
import type { ShelfSettings } from './shelfSettings'
import { Showcases } from './Showcases'

export interface ProductsProps extends ShelfSettings, FilterHeaderProps {
  goods?: CreditProductItem[] | null
  /** Given by the points shop alone: it turns the filter header on. */
  pageType?: string
  /** Loads the offers anew after a refusal. */
  askAgain: () => unknown
}

/**
 * The offer's own subsite wins, and the current one stands in when it has none. Details are found
 * by `ruleId`, whereas buying goes by `id`.
 */
const onProductClick = ({ ruleId, subsite }: CreditProductItem) =>
  void navigateToNamed(OperatorType.Navigate, {
    target: 'credit.creditShopDetail',
    saleRuleId: ruleId,
    subsiteId: subsite?.id ?? getCurrentSubsite()?.id,
  })

/** Offers of the points shop, as an operator has laid them out. Its host loads them and keeps the filters. */
export function Products(props: ProductsProps) {
  const { style, card, controller, pageType } = props
  // This and the other hooks have to stay above the early return for the showcase, since React
  // needs the same hooks on each render.
  const padding = useSidePadding(style)
  const { primary, secondary } = useThemeTones()
  const buy = useAction(({ id }: CreditProductItem) => onBuy(undefined, id), undefined, {
    rowOf: ({ id }) => id,
    sparesPage: () => props.askAgain(),
  })
  // Missing offers count as an empty list. A host that leaves `soldout` out gets an empty shelf,
  // however many offers it passes.
  const goods = filterSoldOut(props.goods ?? [], props.soldout)
  const layout = props.cardLayout ?? ProductListLayoutEnum.Card

  if (layout === ProductListLayoutEnum.Showcase)
    return <Showcases goods={goods} style={style} card={card} controller={controller} />
  // Below, `||` also replaces empty strings and a ratio of 0, while `??` keeps any `buyStyle`
  // other than null or undefined.
  return (
    <VisualWrapper {...style}>
      {!!pageType && <FilterHeader {...props} />}
      <ProductList
        goods={goods}
        layout={layout}
        wrapperHorizontalPadding={padding}
        appendCardStyle={card?.style}
        controller={controller ?? []}
        titleConfig={{
          textAlign: card?.title?.style?.textAlign || TextAlignEnum.Left,
          fontWeight: card?.title?.style?.fontWeight || 'normal',
        }}
        cartConfig={{
          mode: props.buyStyle ?? CartModeEnum.AddIcon,
          buttonColor: card?.addToCartButton?.style?.backgroundColor || primary,
          buttonText: card?.addToCartButton?.text || '立即购买',
        }}
        priceConfig={{
          priceColor: card?.price?.style?.color || primary,
          marketPriceColor: card?.marketPrice?.style?.color || secondary,
        }}
        ratio={card?.ratio || 1}
        pagesType={props.pagesType ?? ''}
        pageType={pageType}
        onProductClick={onProductClick}
        onAddCartClick={buy.run}
      />
    </VisualWrapper>
  )
}
