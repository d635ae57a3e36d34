import './records/feedCategory'
import './records/listSeeds'
import type { Domain } from '../wire'
import { bargaining } from './bargaining'
import { fixedPrice } from './fixedPrice'
import { goodsOffers } from './goodsOffers'
import { groupOfOrder } from './groupOfOrder'
import { lists } from './lists'
import { openGroups } from './openGroups'
import { presale } from './presale'
import { shelves } from './shelves'

export const promotionsCalls: Domain[] = [
  shelves,
  bargaining,
  goodsOffers,
  groupOfOrder,
  openGroups,
  presale,
  fixedPrice,
  lists,
]
