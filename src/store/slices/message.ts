import { createSlice, saves } from '../slice'

export interface MessageUnread {
  messageType: string
  unreadNum?: number
}

interface State {
  unreads: MessageUnread[]
}

const initial: State = { unreads: [] }

export const MESSAGE_UNREAD = 'message/unreads'

export const message = createSlice(initial, { [MESSAGE_UNREAD]: saves('unreads') })
