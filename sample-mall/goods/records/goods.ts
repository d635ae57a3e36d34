import { phaseOf } from '../../clock'
import { type SentId, withId } from '../../ids'
import { merchantIdOf } from '../../merchants/records/merchants'
import { times } from '../../money'
import { pictureOf } from '../../pictures/addresses'
import { refuse } from '../../wire'
import { everydayProducts } from './everydayProducts'
import type { Product, Variant } from './product'
import { specialProducts } from './specialProducts'

export interface Specification {
  attributeId: number
  attribute: string
  optionId: number
  value: string
}

/** One specification of a product in one mall. */
export interface Goods {
  id: number
  product: Product
  subsiteId: number
  merchantId: number
  specifications: Specification[]
  /** "粉色；XL" */
  styleName?: string
  picture?: string
  /** Before every promotion: `priceOf` tells what it costs now. */
  salesPrice: number
  /** Pieces, or grams. */
  stock: number
}

export const products: Product[] = []
export const allGoods: Goods[] = []

/** 1001103 is product 1001 in mall 1, in its third specification. */
export const goodsIdOf = (productId: number, subsiteId = 1, variant = 1) =>
  productId * 1000 + subsiteId * 100 + variant

/** The attributes of a product, each with all its options. */
export const attributesOf = ({ attributes = [], variants = [] }: Product) =>
  attributes.map((name, place) => ({
    id: place + 1,
    name,
    options: [...new Set(variants.map(({ options }) => options[place]!))].map((value, index) => ({
      id: (place + 1) * 100 + index + 1,
      value,
    })),
  }))

const specificationsOf = (product: Product, variant: Variant): Specification[] =>
  attributesOf(product).map(({ id, name, options }, place) => {
    const option = options.find(({ value }) => value === variant.options[place])!
    return { attributeId: id, attribute: name, optionId: option.id, value: option.value }
  })

const pictureOfVariant = (product: Product, { thing = product.thing, isUndyed }: Variant) =>
  thing && pictureOf('goods', { thing, isUndyed })

/** Puts a product on the shelves of every mall that sells it. */
export function addProduct(product: Product) {
  if (withId(products, product.id)) throw new Error(`Two products have the id ${product.id}`)
  products.push(product)
  const variants = product.variants ?? [{ options: [] }]
  for (const subsiteId of product.subsiteIds ?? product.shop.subsiteIds) {
    allGoods.push(
      ...variants.map((variant, index) => ({
        id: goodsIdOf(product.id, subsiteId, index + 1),
        product,
        subsiteId,
        merchantId: merchantIdOf(product.shop, subsiteId),
        specifications: specificationsOf(product, variant),
        styleName: variant.options.join('；') || undefined,
        picture: pictureOfVariant(product, variant),
        salesPrice: variant.price ?? product.price,
        stock: variant.stock ?? product.stock,
      })),
    )
  }
}

for (const product of [...everydayProducts, ...specialProducts]) addProduct(product)

export const productById = (id: SentId) => withId(products, id) ?? refuse(404, '商品不存在', 404)

export const goodsById = (id: SentId) => withId(allGoods, id) ?? refuse(404, '商品不存在', 404)

/** Every specification of a product in a mall; none where that mall does not sell it. */
export const goodsOf = (productId: number, subsiteId: number) =>
  allGoods.filter((goods) => goods.product.id === productId && goods.subsiteId === subsiteId)

/** What lists and shelves draw from: the first goods of each product that a mall offers for money. */
export const shelfOf = (subsiteId: number) =>
  allGoods.filter(
    ({ id, product }) =>
      id === goodsIdOf(product.id, subsiteId) &&
      !product.isOffShelf &&
      !product.isPromotionOnly &&
      !['GIFT', 'POINTS'].includes(product.type),
  )

export type Availability = 'onSale' | 'offShelf' | 'notYetOnSale' | 'soldOut'

export function availabilityOf({ product, stock }: Goods): Availability {
  const phase = phaseOf(product.saleTime ?? {})
  if (product.isOffShelf || phase === 'over') return 'offShelf'
  if (phase === 'coming') return 'notYetOnSale'
  return stock > 0 ? 'onSale' : 'soldOut'
}

/** What a quantity comes to at a price: weighed goods are counted in grams and priced by the kilogram. */
export const amountOf = ({ product }: Goods, quantity: number, price: number) =>
  times(price, product.type === 'WEIGHT' ? quantity / 1000 : quantity)

/** The overlays of a product's picture, as the JSON text that the app reads. */
export const watermarkJsonOf = ({ id, watermark }: Product) =>
  watermark &&
  JSON.stringify([
    {
      watermark: { id, fileUrl: watermark },
      position: { x: 0.04, y: 0.04 },
      size: { width: 0.375, height: 0.12 },
    },
  ])

/** A specification of a product, whichever mall sells it. */
export const styleIdOf = ({ id, product }: Goods) => product.id * 100 + (id % 100)
