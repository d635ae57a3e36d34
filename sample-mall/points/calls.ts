import type { Domain } from '../wire'
import { creditProducts } from './creditProducts'
import { gold } from './gold'
import { points } from './points'
import { shoppingRewards } from './shoppingRewards'

export const pointsCalls: Domain[] = [creditProducts, shoppingRewards, gold, points]
