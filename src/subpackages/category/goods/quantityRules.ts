import { isFlashSaleOffer } from '@/features/goods/search/getEstimateInfo'
import type { ProductCard } from '@/services/goods/productCard'

type Offer = ProductCard['goodsMvo']

const MOST_WITH_LIMIT = 200

export const getMinimum = ({ minimumOrderQuantity }: Offer) => minimumOrderQuantity || 1

/** The most pieces that the stepper offers. */
export function getMaxQuantity(offer: Offer) {
  if (isFlashSaleOffer(offer)) return 1
  const stock = offer.stock ?? MOST_WITH_LIMIT
  return offer.limitQuantity ? Math.min(offer.limitQuantity, stock, MOST_WITH_LIMIT) : stock
}

/** What becomes of a quantity that a row asks for. */
export function judgeQuantity(offer: Offer, quantity: number) {
  if (quantity < getMinimum(offer)) return 'remove'
  return quantity > (offer.stock ?? Infinity) || quantity > (offer.limitQuantity || Infinity)
    ? 'ignore'
    : 'send'
}

/** What leaves the cart can be bought again. */
export function withRecoveredStock(product: ProductCard, quantity?: number | null): ProductCard {
  const { stock } = product.goodsMvo
  return {
    ...product,
    goodsMvo: { ...product.goodsMvo, stock: stock == null ? stock : stock + (quantity ?? 0) },
  }
}
