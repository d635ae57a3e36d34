import './records/messageSeeds'
import type { Domain } from '../wire'
import { customerService } from './customerService'
import { feedback } from './feedback'
import { help } from './help'
import { message } from './message'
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
  customerService,
]
