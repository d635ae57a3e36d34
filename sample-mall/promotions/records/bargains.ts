import { isRunning, onDays } from '../../clock'
import { productIds } from '../../goods/records/productIds'
import type { FlashSale } from './flashSales'

/** Its price is the one that friends bargain it down to. */
export interface Bargain extends FlashSale {
  name: string
}

export const bargainIds = { running: 431, reached: 434, coming: 432, over: 433 }

// prettier-ignore
export const bargains: Bargain[] = [
  { id: bargainIds.running, name: '好锅砍到 99', productId: productIds.bargainRunning, price: 99, stock: 40, sold: 4, ...onDays(-2, 5) },
  { id: bargainIds.reached, name: '野餐篮砍到 69', productId: productIds.bargainReached, price: 69, stock: 25, sold: 13, ...onDays(-3, 4) },
  { id: bargainIds.coming, name: '滑板车半价砍', productId: productIds.bargainComing, price: 199, stock: 20, sold: 0, ...onDays(2, 9) },
  { id: bargainIds.over, name: '出游季砍价', productId: productIds.bargainOver, price: 299, stock: 15, sold: 15, ...onDays(-9, -2) },
]

export const bargainOf = (productId: number) =>
  bargains.find((bargain) => bargain.productId === productId && isRunning(bargain))
