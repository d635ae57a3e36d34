import type { Domain } from '../wire'
import { merchantSearch } from './merchantSearch'
import { merchantUsers } from './merchantUsers'

export const merchantsCalls: Domain[] = [merchantUsers, merchantSearch]
