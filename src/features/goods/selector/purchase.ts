import Big from 'big.js'

import type { Goods } from '@/store/records/goods'

import { StyleSelectorType } from './StyleSelectorType'

export const MOST_PIECES = 200
const MOST_PIECES_THROUGH_CUSTOMS = 7

/** Names the limit that such a quantity of the goods breaks. */
export function getQuantityTip({ stock }: Pick<Goods, 'stock'>, quantity: number, isWeighed: boolean) {
  if (quantity > (stock ?? 0)) return '库存不足'
  return quantity > MOST_PIECES && !isWeighed ? '单件一次只能购买200件' : undefined
}

/** Names the customs limit that a purchase of imported goods breaks. One piece always passes. */
export function getCustomsTip({ salesPrice }: Goods, quantity: number, quota: number) {
  if (quantity <= 1) return undefined
  const price = new Big(Number(salesPrice) || 0)
  if (price.gt(quota)) return `商品完税价超过¥${quota}，一次只能购买一件`
  if (price.times(quantity).gt(quota)) return `政策规定购买多件的总价不能超￥${quota}，请分多次购买`
  return quantity > MOST_PIECES_THROUGH_CUSTOMS ? '商品总数量需小于8个，请分多次购买' : undefined
}

export interface PurchaseButton {
  label: string
  /** Without one, the goods cannot be bought. */
  action?: 'confirm' | 'buyAlone' | 'openGroup' | 'joinGroup'
}

interface Situation {
  type?: StyleSelectorType
  isComplete: boolean
  isGroupGoods: boolean
  isJoining: boolean
  hasSeveralGoods: boolean
}

export function getButtons(goods: Goods, situation: Situation): PurchaseButton[] {
  const { type, isComplete, isGroupGoods, isJoining, hasSeveralGoods } = situation
  if (!(Number(goods.stock) > 0)) return [{ label: '缺货' }]
  if (!goods.shelfStatus) return [{ label: '已下架' }]
  if (!isComplete) return [{ label: '确认' }]
  if (type !== StyleSelectorType.Group && type !== StyleSelectorType.GroupBuyingListJoinGroup)
    return [{ label: '确认', action: 'confirm' }]

  const alone: PurchaseButton = { label: '单独购买', action: 'buyAlone' }
  if (!isGroupGoods) return [alone]
  if (isJoining) return [{ label: hasSeveralGoods ? '去参团' : '确认', action: 'joinGroup' }]
  return hasSeveralGoods
    ? [alone, { label: '我来开团', action: 'openGroup' }]
    : [{ label: '确认', action: 'openGroup' }]
}
