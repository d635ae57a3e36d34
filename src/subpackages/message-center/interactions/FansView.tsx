import { UserFollowState } from '@/common/enums/content'
import { loadVisibly } from '@/components/hooks/loadVisibly'
import { useAction } from '@/components/hooks/useAction'
import { usePagedList } from '@/components/hooks/usePagedList'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { showLoadingWhile } from '@/platform/overlays/loading'
import type { Id } from '@/services/client'
import { deleteFollow, postFollow } from '@/services/content/userFollow'
import { type MessageInfo, MessageType } from '@/services/messages/message'

import { getTimeDisplay } from '../getTimeDisplay'
import { messagePages } from '../messagePages'
import { NoMessages } from '../NoMessages'
import { InteractionRow } from './InteractionRow'
import { MessageFansStatus } from './MessageFansStatus'

const loadFans = messagePages(MessageType.Follow)

/** Gives how the two stand afterwards. */
async function toggleFollow(followerId: Id, userFollowId?: Id | null) {
  if (userFollowId) {
    await deleteFollow(userFollowId)
    return { userFollowId: null, followStatus: UserFollowState.FollowBack }
  }
  const { id, userFollowState } = await postFollow(followerId)
  return { userFollowId: id, followStatus: userFollowState }
}

/** The member's new followers. One of them can stand in several rows, which change together. */
export function FansView() {
  const look = useLook()
  const fans = usePagedList<MessageInfo>((page) => loadVisibly(() => loadFans(page)))

  const follow = useAction(
    async ({ content }: MessageInfo) => {
      if (!content?.operatorId) return
      const { operatorId, userFollowId } = content
      const relation = await showLoadingWhile({ title: '提交中' }, () =>
        toggleFollow(operatorId, userFollowId),
      )
      fans.changeRow(
        (row) => row.content?.operatorId === content.operatorId,
        (row) => ({ ...row, content: { ...row.content, ...relation } }),
      )
    },
    undefined,
    { rowOf: ({ content }) => content?.operatorId },
  )

  return (
    <PagedList
      list={fans}
      keyOf={({ id }) => id}
      renderRow={(message) => <FansItem message={message} onToggle={() => void follow.run(message)} />}
      placeholder={null}
      empty={<NoMessages />}
      contentContainerStyle={look.content}
    />
  )
}

const FansItem = ({ message, onToggle }: { message: MessageInfo; onToggle: () => void }) => (
  <InteractionRow
    message={message}
    deed={`开始关注了你 ${getTimeDisplay(message.createTime)}`}
    right={<MessageFansStatus message={message} onPress={onToggle} />}
  />
)

const useLook = createLook({ content: { paddingTop: 24 } })
