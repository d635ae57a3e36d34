import { SingleColumnScrollList } from '@/components/lists/SingleColumnScrollList'
import { type MessageInfo, MessageType } from '@/services/messages/message'

import { messagePages } from '../messagePages'
import { NoMessages } from '../NoMessages'
import { InteractionRow, MessageNoteCover } from './InteractionRow'

/** Who has liked or collected the member's notes. */
export const LikeView = () => (
  <SingleColumnScrollList<MessageInfo>
    loadPage={messagePages(MessageType.Liked)}
    keyOf={({ id }) => id}
    renderItem={(message) => <LikeItem message={message} />}
    empty={<NoMessages />}
  />
)

const LikeItem = ({ message }: { message: MessageInfo }) => (
  <InteractionRow
    message={message}
    deed={`${message.messageType === MessageType.Liked ? '赞' : '收藏'}了你的笔记`}
    right={<MessageNoteCover message={message} />}
  />
)
