import { defineSlice, saves } from '../slice'

export interface MessageUnread {
  messageType: string
  unreadNum?: number
}

interface State {
  unreads: MessageUnread[]
}

const initial: State = { unreads: [] }

export const MESSAGE_UNREAD = 'message/unreads'

export const message = defineSlice(initial, { [MESSAGE_UNREAD]: saves('unreads') })
