import './records/seeds'
import type { Domain } from '../wire'
import { consumption } from './consumption'
import { offlineOrderComment } from './offlineOrderComment'
import { posReceipt } from './posReceipt'
import { selfCrediting } from './selfCrediting'

export const receiptsCalls: Domain[] = [consumption, offlineOrderComment, posReceipt, selfCrediting]
