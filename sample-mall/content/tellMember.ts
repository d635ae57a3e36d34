import { sendMessage } from '../messages/records/messages'
import { blocks } from './records/authors'

/** Nobody hears of what they did themselves, nor from somebody whom they have blocked. */
export function tellMember(message: Parameters<typeof sendMessage>[0] & { senderId: number }) {
  const { memberId, senderId } = message
  if (memberId !== senderId && !blocks.has(memberId, senderId)) sendMessage(message)
}
