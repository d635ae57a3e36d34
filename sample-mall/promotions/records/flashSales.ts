import { days, during, hours, type Period, phaseOf } from '../../clock'
import { productIds } from '../../goods/records/productIds'

/** It holds for every goods of its product. */
export interface FlashSale extends Period {
  id: number
  productId: number
  price: number
  stock: number
  sold: number
  /** For each member. */
  limit?: number
}

export const flashSaleIds = { running: 401, coming: 402, over: 403, soldOut: 404 }

const running = during(-hours(1), hours(20))

// prettier-ignore
export const flashSales: FlashSale[] = [
  { id: flashSaleIds.running, productId: productIds.flashRunning, price: 99, stock: 100, sold: 62, limit: 2, ...running },
  { id: flashSaleIds.coming, productId: productIds.flashComing, price: 199, stock: 50, sold: 0, ...during(hours(6), days(1)) },
  { id: flashSaleIds.over, productId: productIds.flashOver, price: 29.9, stock: 80, sold: 71, ...during(-days(1), -hours(2)) },
  { id: flashSaleIds.soldOut, productId: productIds.flashSoldOut, price: 19.9, stock: 30, sold: 30, ...running },
]

/** The one that runs, or else the next. */
export const flashSaleOf = (productId: number) =>
  flashSales
    .filter((sale) => sale.productId === productId && phaseOf(sale) !== 'over')
    .sort((one, other) => one.startsAt - other.startsAt)[0]
