import type { Domain } from '../wire'
import { merchant } from './merchant'
import { merchantFollow } from './merchantFollow'
import { merchantSearch } from './merchantSearch'
import { merchantUsers } from './merchantUsers'

export const merchantsCalls: Domain[] = [merchant, merchantFollow, merchantUsers, merchantSearch]
