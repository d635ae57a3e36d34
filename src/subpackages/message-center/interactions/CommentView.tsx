import { Pressable, Text } from 'react-native'

import { SingleColumnScrollList } from '@/components/lists/SingleColumnScrollList'
import { createLook } from '@/components/look'
import { openNote } from '@/features/content/openNote'
import { type MessageInfo, MessageType } from '@/services/messages/message'

import { getTimeDisplay } from '../getTimeDisplay'
import { messagePages } from '../messagePages'
import { NoMessages } from '../NoMessages'
import { InteractionRow, MessageNoteCover } from './InteractionRow'

/** What others have written under the member's notes. */
export const CommentView = () => (
  <SingleColumnScrollList<MessageInfo>
    loadPage={messagePages(MessageType.Comment)}
    keyOf={({ id }) => id}
    renderItem={(message) => <CommentItem message={message} />}
    empty={<NoMessages />}
  />
)

function CommentItem({ message }: { message: MessageInfo }) {
  const look = useLook()
  const { noteId, noteType, commentTime, commentContent, commentReplyContent } = message.content ?? {}
  return (
    <Pressable role="button" style={look.item} onPress={() => openNote(noteId ?? '', noteType ?? undefined)}>
      <InteractionRow
        message={message}
        deed={`评论了你的笔记 ${getTimeDisplay(commentTime)}`}
        right={<MessageNoteCover message={message} />}
      >
        <Text numberOfLines={2} style={look.comment}>
          {commentContent}
        </Text>
        {!!commentReplyContent && (
          <Text numberOfLines={1} style={look.reply}>
            我的评论：{commentReplyContent}
          </Text>
        )}
      </InteractionRow>
    </Pressable>
  )
}

const useLook = createLook({
  item: { marginBottom: 36 },
  comment: { width: 518, fontSize: 24, lineHeight: 36, color: '#333' },
  reply: {
    width: 528,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: '#f6f6f6',
    fontSize: 24,
    color: '#666666',
  },
})
