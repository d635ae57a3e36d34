import { isRunning } from '../../clock'
import type { Goods } from '../../goods/records/goods'
import { times } from '../../money'
import { flashSaleOf } from './flashSales'
import { groupRuleOf } from './groupBuying'
import { presaleOf, presaleStageOf } from './presales'

export interface Price {
  value: number
  type: 'SALES' | 'PROMOTION' | 'TIMELIMIT' | 'PRESALE' | 'GROUP_BUYING' | 'BARGAIN' | 'MEMBER' | 'PRESENT'
  /** The flash sale, presale, group rule or bargain that gives it. */
  activityId?: number
}

export interface Buyer {
  /** The price of a group is only for who buys in one. */
  way?: 'group'
  levelId?: number
}

/** What a piece or a kilogram costs now, before the cart's promotions and coupons. */
export function priceOf({ product, salesPrice }: Goods, { way, levelId = 0 }: Buyer = {}): Price {
  const from = (type: Price['type'], { id, price }: { id: number; price: number }) => ({
    type,
    value: price,
    activityId: id,
  })
  const rule = way === 'group' && groupRuleOf(product.id)
  if (rule) return from('GROUP_BUYING', rule)
  const sale = flashSaleOf(product.id)
  if (sale && isRunning(sale) && sale.sold < sale.stock) return from('TIMELIMIT', sale)
  const presale = presaleOf(product.id)
  if (presale && presaleStageOf(presale) !== 'BUY_FINISH') return from('PRESALE', presale)

  const { promotionPrice, memberDiscount } = product
  if (promotionPrice !== undefined) return { type: 'PROMOTION', value: promotionPrice }
  if (memberDiscount && levelId >= memberDiscount.fromLevel)
    return { type: 'MEMBER', value: times(salesPrice, memberDiscount.rate) }
  return { type: 'SALES', value: salesPrice }
}
