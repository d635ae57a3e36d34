import { ago, days, type Moment } from '../../clock'
import { type Goods, goodsById, goodsIdOf } from '../../goods/records/goods'
import { productIds } from '../../goods/records/productIds'
import { memberIds } from '../../member/memberIds'
import { tillReceiptIds } from '../../receipts/records/seeds'

/** Opened by a guide of the goods' shop, paid online, and then used at the till. */
export interface DepositOrder {
  id: number
  memberId: number
  status: 'PAYMENT' | 'USED' | 'REFUNDING' | 'CANCELLED'
  goods: Goods[]
  placedAt: Moment
  /** The electronic bill of the sale on which it was used. */
  billId?: number
}

const { trenchCoat, dress, coffeeGiftBox, tulips, long, thin } = productIds

const seeds: [DepositOrder['status'], number[]][] = [
  ['PAYMENT', [trenchCoat, dress]],
  ['USED', [coffeeGiftBox]],
  ['REFUNDING', [tulips]],
  ['CANCELLED', [long]],
  ['USED', [thin]],
  // Her standing order of flowers fills the list up to a third page.
  ...Array.from({ length: 38 }, (): (typeof seeds)[number] => ['USED', [tulips]]),
]

export const depositOrders = seeds.map(([status, products], index): DepositOrder => ({
  id: 5601 + index,
  memberId: memberIds.linXia,
  status,
  goods: products.map((productId) => goodsById(goodsIdOf(productId))),
  placedAt: ago(days(2 + index * 7)),
  billId: index === 1 ? tillReceiptIds.printed : undefined,
}))
