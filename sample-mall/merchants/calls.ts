import type { Domain } from '../wire'
import { facility } from './facility'
import { indoorMap } from './indoorMap'
import { merchant } from './merchant'
import { merchantFollow } from './merchantFollow'
import { merchantSearch } from './merchantSearch'
import { merchantUsers } from './merchantUsers'
import { storeGuide } from './storeGuide'

export const merchantsCalls: Domain[] = [
  merchant,
  merchantFollow,
  merchantUsers,
  merchantSearch,
  storeGuide,
  facility,
  indoorMap,
]
