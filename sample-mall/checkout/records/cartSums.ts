import { amountOf, type Goods, goodsOf } from '../../goods/records/goods'
import { minus, sum, times } from '../../money'
import { type CartPromotion, cartPromotionsOf } from '../../promotions/records/cartPromotions'
import type { Price } from '../../promotions/records/priceOf'
import { piecesIn, presentsChosenBy, priceFor } from './cart'

/** A row of the cart, or what is bought at once. */
export interface WantedLine {
  goods: Goods
  quantity: number
  /** Without it, what the goods cost this member. */
  price?: Price
}

export type PricedLine<Line = WantedLine> = Line & { price: Price; amount: number }

export interface OfferedPresent {
  goods: Goods
  quantity: number
  /** 0 for a gift. */
  price: number
  isChosen: boolean
}

export interface AppliedPromotion<Line = WantedLine> {
  promotion: CartPromotion
  /** Those that count towards it; one, where its scope is the item. */
  lines: PricedLine<Line>[]
  isReached: boolean
  /** Off the goods. */
  discount: number
  /** What a reached promotion lets the member choose from. */
  presents: OfferedPresent[]
}

/** One merchant's lines. */
export interface BasketSums<Line = WantedLine> {
  merchantId: number
  lines: PricedLine<Line>[]
  promotions: AppliedPromotion<Line>[]
  /** Gifts and add-ons that the member takes. */
  presents: OfferedPresent[]
  /** The lines and the add-ons, before promotions. */
  amount: number
  discount: number
  /** The most that promotions take off the freight. */
  freightDiscount: number
  /** Before freight, coupons and points. */
  payable: number
}

function discountOf({ benefit, condition }: CartPromotion, lines: PricedLine[]) {
  if (benefit.kind === 'moneyOff') return benefit.value
  const sets = Math.floor(piecesIn(lines) / condition.value)
  if (benefit.kind === 'nthPiece') return times(times(lines[0]!.price.value, 1 - benefit.rate), sets)
  if (benefit.kind !== 'fixedPrice') return 0
  const dearestFirst = lines
    .flatMap(({ price, quantity }) => Array<number>(quantity).fill(price.value))
    .sort((one, other) => other - one)
  return Math.max(0, minus(sum(dearestFirst.slice(0, sets * condition.value)), times(benefit.price, sets)))
}

function presentsOf(memberId: number, subsiteId: number, { id, benefit }: CartPromotion): OfferedPresent[] {
  if (benefit.kind !== 'present' && benefit.kind !== 'addOn') return []
  const chosen = presentsChosenBy(memberId, subsiteId, id)
  return benefit.productIds
    .flatMap((productId) => goodsOf(productId, subsiteId).slice(0, 1))
    .filter((goods) => goods.stock > 0)
    .map((goods) => ({
      goods,
      quantity: 1,
      price: benefit.kind === 'addOn' ? benefit.price : 0,
      isChosen: chosen.includes(goods.product.id),
    }))
}

function sumBasket<Line extends WantedLine>(memberId: number, lines: PricedLine<Line>[]): BasketSums<Line> {
  const { merchantId, subsiteId } = lines[0]!.goods
  const promotions = [...new Set(lines.flatMap(({ goods }) => cartPromotionsOf(goods)))].flatMap(
    (promotion) => {
      const within = lines.filter(({ goods }) => promotion.productIds.includes(goods.product.id))
      return (promotion.scope === 'item' ? within.map((line) => [line]) : [within]).map((counted) => {
        const { type, value } = promotion.condition
        const isReached =
          (type === 'MONEY' ? sum(counted.map(({ amount }) => amount)) : piecesIn(counted)) >= value
        const discount = isReached ? discountOf(promotion, counted) : 0
        const presents = isReached ? presentsOf(memberId, subsiteId, promotion) : []
        return { promotion, lines: counted, isReached, discount, presents }
      })
    },
  )
  const presents = promotions.flatMap((each) => each.presents).filter(({ isChosen }) => isChosen)
  const amount = sum([...lines.map((line) => line.amount), ...presents.map(({ price }) => price)])
  const discount = sum(promotions.map((each) => each.discount))
  const freightDiscount = sum(
    promotions.map(({ isReached, promotion: { benefit } }) =>
      isReached && benefit.kind === 'freightOff' ? benefit.value : 0,
    ),
  )
  const payable = minus(amount, discount)
  return { merchantId, lines, promotions, presents, amount, discount, freightDiscount, payable }
}

/** What lines cost under the promotions that run, merchant by merchant. Cart and checkout both count with it. */
export function sumBaskets<Line extends WantedLine>(memberId: number, wanted: Line[]): BasketSums<Line>[] {
  const lines = wanted.map((line) => {
    const price = line.price ?? priceFor(memberId, line.goods)
    return { ...line, price, amount: amountOf(line.goods, line.quantity, price.value) }
  })
  return [...new Set(lines.map(({ goods }) => goods.merchantId))].map((merchantId) =>
    sumBasket(
      memberId,
      lines.filter(({ goods }) => goods.merchantId === merchantId),
    ),
  )
}
