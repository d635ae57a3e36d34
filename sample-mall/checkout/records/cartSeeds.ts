/*
 * Fills one member's cart as soon as the module is imported, after adding a promotion for one of
 * the products in it. Each row goes through putInCart, whose choices for selection and payment
 * time are then overwritten.
 */
import { fromNow, hours, onDays } from '../../clock'
import { goodsById, goodsIdOf } from '../../goods/records/goods'
import { productIds as ids } from '../../goods/records/productIds'
import { memberIds } from '../../member/memberIds'
import { cartPromotions } from '../../promotions/records/cartPromotions'
import { putInCart } from './cart'

const jigsaw = 2312
const milkTea = 2221
const pictureBooks = 2321

// One jigsaw, as the rows below hold, already reaches this. With the item scope, each cart line
// counts on its own.
cartPromotions.push({
  id: 455,
  name: '买拼图送钥匙扣',
  condition: { type: 'QUANTITY', value: 1 },
  benefit: { kind: 'present', productIds: [ids.present], choose: 1 },
  productIds: [jigsaw],
  subsiteIds: [1],
  scope: 'item',
  ...onDays(-7, 30),
})

/** From the top of the cart: product, quantity, and whether it is selected. */
const rows: [productId: number, quantity: number, isSelected?: true][] = [
  [ids.coffeeGiftBox, 1, true],
  [ids.combined, 1],
  [ids.colourAndSize, 1],
  [ids.estimatePrice, 2, true],
  [ids.cheap, 1],
  [ids.weighed, 500],
  [ids.presaleFullPayment, 1],
  [ids.twoOpenGroups, 1],
  [ids.flashRunning, 1],
  [ids.tulips, 1],
  [ids.bodyLotion, 1],
  [ids.trial, 1],
  [milkTea, 2],
  [ids.candle, 1],
  [ids.memberPrice, 1],
  [jigsaw, 1],
  [pictureBooks, 1],
  [ids.twoLeft, 1],
  [ids.aboveTradeLimit, 1],
  [ids.notYetOnSale, 1],
  [ids.thin, 1],
  [ids.long, 1],
  [ids.offShelf, 1],
]

// putInCart puts each line on top, so the last row goes in first and the cart ends up in the order
// written above.
for (const [productId, quantity, isSelected = false] of rows.toReversed()) {
  const line = putInCart(memberIds.linXia, goodsById(goodsIdOf(productId)), quantity)
  line.isSelected = isSelected
  // putInCart allows 30 minutes, after which the row would turn invalid.
  if (line.flashSale) line.flashSale.payBy = fromNow(hours(8))
}
