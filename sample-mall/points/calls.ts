import './records/orderSeeds'
import type { Domain } from '../wire'
import { creditProducts } from './creditProducts'
import { creditShop } from './creditShop'
import { creditShopOrder } from './creditShopOrder'
import { gold } from './gold'
import { offerExchanges } from './offerExchanges'
import { pointExchange } from './pointExchange'
import { points } from './points'
import { shoppingRewards } from './shoppingRewards'

export const pointsCalls: Domain[] = [
  creditProducts,
  creditShop,
  offerExchanges,
  creditShopOrder,
  pointExchange,
  shoppingRewards,
  gold,
  points,
]
