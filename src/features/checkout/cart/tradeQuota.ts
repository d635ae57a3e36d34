import { TradeQuotaEnum } from '@/common/enums/product'
import type { ShoppingCart } from '@/store/records/cart'

import { getCurrentSelectedBasketItems, isWeighed } from './selection'

const MOST_OF_ONE_GOODS = 7
const MOST_IN_ALL = 24

const total = (counts: number[]) => counts.reduce((sum, count) => sum + count, 0)

function countSelection(record?: ShoppingCart) {
  const { items, gifts } = getCurrentSelectedBasketItems(record)
  // The quantity of a weighed item is its grams.
  const pieces = items.map((item) => (isWeighed(item) ? 1 : (item.quantity ?? 0)))
  return {
    items,
    counts: [...pieces, ...gifts.map(({ quantity }) => quantity ?? 0)],
    isLimited: total(pieces) > 1 || gifts.length > 0,
  }
}

/** The customs let a single piece pass, whatever it costs. */
export const needsTradeQuota = (record?: ShoppingCart) => countSelection(record).isLimited

/** The limit that the selection breaks. While the quota is not known, only the pieces are judged. */
export function checkoutTradeQuota(record: ShoppingCart | undefined, onceTradeQuota = Infinity) {
  const { items, counts, isLimited } = countSelection(record)
  if (!isLimited) return undefined
  if ((record?.payableAmount ?? 0) > onceTradeQuota)
    return items.length === 1 && (items[0]!.executePrice ?? 0) > onceTradeQuota
      ? TradeQuotaEnum.UnitPrice
      : TradeQuotaEnum.Amount
  if (counts.some((count) => count > MOST_OF_ONE_GOODS)) return TradeQuotaEnum.Classes
  return total(counts) > MOST_IN_ALL ? TradeQuotaEnum.Quantity : undefined
}

export function getTradeTip(record: ShoppingCart | undefined, onceTradeQuota?: number) {
  const restriction = checkoutTradeQuota(record, onceTradeQuota)
  const tips = {
    [TradeQuotaEnum.Amount]: `以下商品合计超过海关限额¥${onceTradeQuota ?? ''}，请分多次购买`,
    [TradeQuotaEnum.UnitPrice]: `商品完税价超过¥${onceTradeQuota ?? ''}，一次只能购买一件，请分多次购买`,
    [TradeQuotaEnum.Classes]: '单笔订单单个商品数量需小于8个，请分多次结算',
    [TradeQuotaEnum.Quantity]: '商品总数量需小于25个，请分多次结算',
  }
  return restriction && tips[restriction]
}
