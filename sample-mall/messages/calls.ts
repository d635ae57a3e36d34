import type { Domain } from '../wire'
import { message } from './message'
import { push } from './push'
import { pushDevice } from './pushDevice'
import { saleReminder } from './saleReminder'
import { subscribeNotice } from './subscribeNotice'

export const messagesCalls: Domain[] = [saleReminder, message, push, pushDevice, subscribeNotice]
