import type { MessageUnread } from '@/store/slices/message'

export const countUnread = (unreads: MessageUnread[] | null | undefined, messageTypes: string[]) =>
  (unreads ?? [])
    .filter(({ messageType }) => messageTypes.includes(messageType))
    .reduce((sum, { unreadNum }) => sum + (unreadNum ?? 0), 0)
