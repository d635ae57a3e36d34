import { GoodsListPriceType } from '@/common/enums/product'
import type { ProductCard } from '@/services/goods/productCard'
import type { CartItemPlace, ShoppingCart } from '@/store/records/cart'

type Offer = ProductCard['goodsMvo']

/** Where goods lie in the member's cart, and how many of them. */
export interface CartEntry {
  place: CartItemPlace
  quantity: number
}

const MOST_WITH_LIMIT = 200

/** By the id of the goods. */
export function getCartEntries(cart?: ShoppingCart | null) {
  const entries = new Map<number, CartEntry>()
  for (const { cartId, baskets } of cart?.carts ?? [])
    for (const { id: basketId, basketItems } of baskets)
      for (const { id: itemId, goods, quantity, isInvalid, timeLimitRuleId } of basketItems)
        if (!isInvalid)
          entries.set(Number(goods.id), { place: { cartId, basketId, itemId, timeLimitRuleId }, quantity })
  return entries
}

export const getMinimum = ({ minimumOrderQuantity }: Offer) => minimumOrderQuantity || 1

/** A flash sale to groups follows the rules of group buying. */
export const isTimeLimit = ({ salesPrice, activityTags }: Offer) =>
  salesPrice.priceType === GoodsListPriceType.TimeLimit &&
  !activityTags?.some(({ description }) => description?.includes('人团'))

/** The most pieces that the stepper offers. */
export function getMaxQuantity(offer: Offer) {
  if (isTimeLimit(offer)) return 1
  return offer.limitQuantity ? Math.min(offer.limitQuantity, offer.stock, MOST_WITH_LIMIT) : offer.stock
}

/** What becomes of a quantity that a row asks for. */
export function judgeQuantity(offer: Offer, quantity: number) {
  if (quantity < getMinimum(offer)) return 'remove'
  return quantity > offer.stock || quantity > (offer.limitQuantity || Infinity) ? 'ignore' : 'send'
}

/** What leaves the cart can be bought again. */
export const withRecoveredStock = (product: ProductCard, quantity: number): ProductCard => ({
  ...product,
  goodsMvo: { ...product.goodsMvo, stock: product.goodsMvo.stock + quantity },
})
