import type { Moment, Period } from '../../clock'
import type { Shop } from '../../merchants/records/shops'
import { pictureOf } from '../../pictures/addresses'

export type ProductType = 'NORMAL' | 'WEIGHT' | 'COMBINE' | 'VIRTUAL_COUPON' | 'POINTS' | 'GIFT'

/** One specification of a product. What it leaves out is as the product says. */
export interface Variant {
  /** One for each of the product's attributes, in their order. */
  options: string[]
  price?: number
  stock?: number
  thing?: string
}

/** What a member looks at. What is bought is one of its goods. */
export interface Product {
  id: number
  name: string
  type: ProductType
  shop: Shop
  categoryId: number
  /** Yuan a piece; of weighed goods, a kilogram. */
  price: number
  /** Of each goods at the start: pieces, or grams. */
  stock: number
  sales: number
  listedAt: Moment
  pictures: string[]
  /** The emoji that its pictures show. */
  thing?: string
  video?: string
  description?: string
  marketPrice?: number
  /** A lower price for everybody, without an end. */
  promotionPrice?: number
  /** What a piece comes to when promotions and coupons are used in full. */
  estimate?: { price: number; condition: 'NOCONDITION' | 'MONEY' | 'QUANTITY'; value: number }
  /** The share of the price that members from this level on pay. */
  memberDiscount?: { fromLevel: number; rate: number }
  attributes?: string[]
  variants?: Variant[]
  /** Where it is not sold at every counter of its shop. */
  subsiteIds?: number[]
  /** For each member. */
  limit?: number
  minimum?: number
  weight?: { step: number; unit: 'G' | 'KG' }
  parts?: { productId: number; quantity: number }[]
  /** The coupon that it sells. */
  couponRuleId?: number
  /** What it costs in points, beside its price. */
  points?: number
  saleTime?: Partial<Period>
  watermark?: string
  isCrossBorder?: boolean
  isTrial?: boolean
  isOffShelf?: boolean
  /** Only the page of its promotion lists it: no search, category or shelf does. */
  isPromotionOnly?: boolean
}

const listedFirst = Date.now() - 200 * 86_400_000

export function product(
  id: number,
  name: string,
  thing: string | undefined,
  price: number,
  shop: Shop,
  categoryId: number,
  more: Partial<Product> = {},
): Product {
  const scatter = (id * 7919) % 997
  const selling = more.type === 'VIRTUAL_COUPON' ? '买下即入券包。' : '专柜同款，可到店自提。'
  return {
    id,
    name,
    thing,
    price,
    shop,
    categoryId,
    type: 'NORMAL',
    stock: 200,
    sales: scatter,
    listedAt: listedFirst + (scatter % 199) * 86_400_000,
    pictures: thing
      ? [
          pictureOf('goods', { thing }),
          pictureOf('photo', { things: thing, room: 'cream', width: 600, height: 600 }),
          pictureOf('photo', { things: thing, room: 'green', width: 600, height: 600 }),
        ]
      : [],
    description: thing && `${name}，由${shop.name}为你挑选。${selling}`,
    ...more,
  }
}
