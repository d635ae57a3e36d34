import { isRunning, onDays, type Period } from '../../clock'
import { productIds } from '../../goods/records/productIds'

export interface Bargain extends Period {
  id: number
  name: string
  productId: number
  /** The lowest that friends can bargain it down to. */
  price: number
  stock: number
}

export const bargainIds = { running: 431, coming: 432, over: 433 }

// prettier-ignore
export const bargains: Bargain[] = [
  { id: bargainIds.running, name: '好锅砍到 99', productId: productIds.bargainRunning, price: 99, stock: 36, ...onDays(-2, 5) },
  { id: bargainIds.coming, name: '滑板车半价砍', productId: productIds.bargainComing, price: 199, stock: 20, ...onDays(2, 9) },
  { id: bargainIds.over, name: '出游季砍价', productId: productIds.bargainOver, price: 299, stock: 0, ...onDays(-9, -2) },
]

export const bargainOf = (productId: number) =>
  bargains.find((bargain) => bargain.productId === productId && isRunning(bargain))
