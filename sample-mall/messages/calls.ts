import type { Domain } from '../wire'
import { message } from './message'
import { push } from './push'
import { pushDevice } from './pushDevice'
import { subscribeNotice } from './subscribeNotice'

export const messagesCalls: Domain[] = [message, push, pushDevice, subscribeNotice]
