/*
 * Defines the bar of four tabs, each with a plain and an active icon drawn from the same shape.
 */
import { pictureOf } from '../../pictures/addresses'
import { block, link, type Operator } from './designer/document'

/**
 * Only the active flag differs between the two icons.
 */
const item = (id: number, name: string, shape: string, operator: Operator) => ({
  id,
  name,
  icon: pictureOf('tab', { shape }),
  activeIcon: pictureOf('tab', { shape, active: true }),
  enabled: true,
  operator,
})

/**
 * The order here sets the places, not the ids: 5 stands third.
 */
export const tabBar = block('standardTabBar', {
  entities: [
    item(1, '首页', 'house', link('storePage')),
    item(2, '商城', 'shopping-bag', link('platformPage')),
    item(5, '购物车', 'shopping-cart', link('cart')),
    item(3, '我的', 'user-round', link('memberCenter')),
  ],
  style: { backgroundColor: '#ffffff' },
})
