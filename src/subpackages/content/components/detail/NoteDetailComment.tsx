import type { ReactNode } from 'react'
import { Text } from 'react-native'

import type { PagedRows } from '@/components/hooks/usePagedList'
import { LongList } from '@/components/lists/LongList'
import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'
import { useStore } from '@/store/store'
import { isSimplicityTheme } from '@/store/theme'

import { CommentThread, type ThreadHandlers } from './CommentThread'
import { countComments } from './noteRules'
import type { Thread } from './threads'

export interface NoteCommentProps extends ThreadHandlers {
  list: PagedRows<Thread>
  commentReplyCount?: number | null
  showNoteComment: boolean
}

interface Props extends NoteCommentProps {
  hideTitle?: boolean
  /** What scrolls with the comments, before and after them. */
  children?: ReactNode
  bottom?: ReactNode
}

/** The comments of a note. It fills its parent, and asks for more at its end. */
export function NoteDetailComment({
  list,
  commentReplyCount,
  showNoteComment,
  hideTitle,
  children,
  bottom,
  ...handlers
}: Props) {
  const look = useLook()
  const title = useStore(isSimplicityTheme)
    ? countComments(commentReplyCount)
    : `全部评论 ${commentReplyCount ?? ''}`
  return (
    <LongList
      rows={showNoteComment ? list.rows : []}
      keyOf={({ id }) => `comment-${id}`}
      renderRow={(thread) => <CommentThread thread={thread} {...handlers} />}
      onReachBottom={list.onLoadMore}
      lowerThreshold={200}
      header={
        <>
          {children}
          {showNoteComment && !hideTitle && (
            <Text role="heading" style={look.title}>
              {title}
            </Text>
          )}
        </>
      }
      footer={showNoteComment && <EndLine list={list} />}
      bottom={bottom}
    />
  )
}

function EndLine({ list }: Pick<Props, 'list'>) {
  const look = useLook()
  if (list.failed) return <LoadFailure error={list.error} onRetry={list.onRefresh} style={look.failure} />
  if (list.currentPage === 0) return null
  return <Text style={look.end}>{list.rows.length > 0 ? '- 到底了 -' : '暂无数据'}</Text>
}

const useLook = createLook({
  title: {
    marginTop: 40,
    marginBottom: 12,
    marginHorizontal: 32,
    fontSize: 28,
    fontWeight: 'bold',
    color: '#000',
  },
  end: { paddingVertical: 48, fontSize: 24, textAlign: 'center', color: '#767676' },
  failure: { paddingVertical: 48 },
})
