import './records/messageSeeds'
import type { Domain } from '../wire'
import { feedback } from './feedback'
import { help } from './help'
import { message } from './message'
import { partnerSites } from './partnerSites'
import { push } from './push'
import { pushDevice } from './pushDevice'
import { saleReminder } from './saleReminder'
import { subscribeNotice } from './subscribeNotice'

export const messagesCalls: Domain[] = [
  saleReminder,
  message,
  push,
  pushDevice,
  subscribeNotice,
  feedback,
  help,
  partnerSites,
]
