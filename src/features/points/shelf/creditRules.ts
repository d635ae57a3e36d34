import { InventoryShowType } from '@/common/enums/product'
import { SoldoutEnum } from '@/features/goods/card/cardEnums'
import type { CreditProductItem } from '@/services/points/creditShop'

import { ProductListLayoutEnum } from './creditEnums'

/** A shelf that has not been told what to do with sold-out offers shows none at all. */
export function filterSoldOut(goods: CreditProductItem[], soldout?: string | null) {
  if (soldout === SoldoutEnum.Show) return goods
  return soldout === SoldoutEnum.Hide ? goods.filter(({ stock }) => stock !== 0) : []
}

const isUsedUp = (count?: number | null) => count != null && count <= 0

export const isSoldOutForGood = ({ remainTotalStock }: CreditProductItem) => isUsedUp(remainTotalStock)

export function getSellOutText(good: CreditProductItem) {
  if (isSoldOutForGood(good)) return '售罄'
  return good.remainTotalStock && isUsedUp(good.stock) ? '今日售罄' : undefined
}

export function stockTips({
  inventoryShowType,
  stock,
  stockTip,
}: Pick<CreditProductItem, 'inventoryShowType' | 'stock' | 'stockTip'>) {
  if (inventoryShowType !== InventoryShowType.Stock) return stockTip ?? ''
  return stock == null ? '' : `仅剩余:${stock}`
}

export const hasReferencePrice = ({ basisPoint, points }: CreditProductItem) =>
  Number(basisPoint) > Number(points)

/** As the showcase writes a price: the fraction is cut, and filled up only where there is none. */
export function describeShowcasePrice(points?: number | null, cash?: number | string | null) {
  const score = `${points ?? 0}积分`
  const [integer = '', fraction = '00'] = String(cash).split('.')
  return Number(cash) > 0 ? `${score}+${integer}.${fraction.slice(0, 2)}元` : score
}

export const isNarrow = (layout: ProductListLayoutEnum) =>
  layout === ProductListLayoutEnum.LineOfThree || layout === ProductListLayoutEnum.ScrollX
