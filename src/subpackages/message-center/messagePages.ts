import { getMessageInfos, type MessageType } from '@/services/messages/message'

/** How a list of one type of messages loads its pages. */
export const messagePages = (messageType: MessageType) => (page: number) =>
  getMessageInfos({ page, perPage: 20, messageType })
