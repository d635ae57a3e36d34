import type { Domain } from '../wire'
import { fixedPrice } from './fixedPrice'
import { goodsOffers } from './goodsOffers'
import { groupOfOrder } from './groupOfOrder'
import { openGroups } from './openGroups'
import { presale } from './presale'
import { shelves } from './shelves'

export const promotionsCalls: Domain[] = [shelves, goodsOffers, groupOfOrder, openGroups, presale, fixedPrice]
