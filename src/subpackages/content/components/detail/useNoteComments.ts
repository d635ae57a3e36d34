import { useRef, useState } from 'react'

import { ContentUserBehavior, ReportContentType } from '@/common/enums/content'
import type { PageAnswer } from '@/components/hooks/loadedPages'
import { useAction } from '@/components/hooks/useAction'
import { usePagedList } from '@/components/hooks/usePagedList'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import type { Id } from '@/services/client'
import { deleteReply } from '@/services/content/note'
import {
  commentNote,
  deleteComment,
  getContentCommentReplies,
  getContentNoteComments,
  type NoteComment,
  type NoteCommentReply,
  replyComment,
} from '@/services/content/noteComment'
import { addOnce } from '@/session/addOnce'
import { checkLoginByTenant } from '@/session/login/loginPage'
import { NoteViewDetailClickType } from '@/session/tracking/analyticsVocabulary'
import { getState } from '@/store/store'

import { confirm } from '../confirm'
import {
  type CommentRepliesData,
  PER_PAGE,
  type ReportNoteObject,
  type Thread,
  toThread,
  withoutReply,
  withReplies,
} from './threads'
import { recordBehavior, type TrackClick } from './trackNote'

const PLACEHOLDER = '说点什么呗～'

type Remark = Pick<NoteCommentReply, 'id' | 'content' | 'memberId'>

/** What the member has just written. They may have written the same before: `shown` is what stood there until then. */
function findOwn(remarks: Remark[], text: string, shown: Remark[] = []) {
  const author = String(getState().member.entity?.id)
  return remarks.find(
    ({ id, content, memberId }) =>
      content === text && String(memberId) === author && !shown.some((earlier) => earlier.id === id),
  )
}

const addComment = (comment: { content: string; noteId: string }, shown: Thread[]) =>
  addOnce<unknown>(
    comment,
    () => commentNote(comment),
    async () => {
      const { data } = await getContentNoteComments({ page: 1, perPage: PER_PAGE, noteId: comment.noteId })
      return findOwn(data.result, comment.content, shown)
    },
  )

const addReply = (reply: Parameters<typeof replyComment>[0], thread?: Thread) =>
  addOnce<unknown>(
    reply,
    () => replyComment(reply),
    async () => {
      const { commentId, content } = reply
      const { data } = await getContentCommentReplies({ page: 1, perPage: PER_PAGE, commentId })
      // Of the earlier replies, only some have been shown.
      const hasGrown = (data.totalNum ?? Infinity) > (thread?.replyQuantity ?? 0)
      return hasGrown ? findOwn(data.result, content, thread?.replyList) : undefined
    },
  )

interface Surroundings {
  /** The note is there, and may be read. */
  isReady: boolean
  /** A feed that turns to another note closes the input. */
  isCurrent: boolean
  track: TrackClick
  /** A comment or a reply has come or gone. */
  onChanged: () => void
  /** A page of comments did not come. */
  onFailure: (error: unknown) => void
}

/** The comments of a note, and the input by which the member adds to them. */
export function useNoteComments(
  noteId: string,
  { isReady, isCurrent, track, onChanged, onFailure }: Surroundings,
) {
  async function loadPage(page: number): Promise<PageAnswer<Thread>> {
    const { data } = await getContentNoteComments({ page, perPage: PER_PAGE, noteId })
    const shownOf = (comment: NoteComment) => list.rows.find(({ id }) => id === comment.id)
    return { ...data, result: data.result.map((comment) => toThread(comment, shownOf(comment))) }
  }
  const list = usePagedList(isReady && loadPage, [noteId], onFailure, { keyOf: ({ id }) => id })

  /** Absent while the input is closed. */
  const [input, setInput] = useState<{ answers?: CommentRepliesData }>()
  if (input && !(isReady && isCurrent)) setInput(undefined)
  const openInput = (answers?: CommentRepliesData) => {
    if (checkLoginByTenant()) setInput({ answers })
  }

  const moreReplies = useAction(
    async (commentId: Id, page: number, exclusionReplyId?: Id) => {
      const { data } = await showLoadingWhile({ title: '加载中...' }, () =>
        getContentCommentReplies({ page, perPage: PER_PAGE, commentId, exclusionReplyId }),
      )
      list.changeRow(
        ({ id }) => id === commentId,
        (thread) => withReplies(thread, page, data),
      )
    },
    undefined,
    { rowOf: (commentId) => commentId },
  )

  const place = [input?.answers?.commentId, input?.answers?.targetReplyId].join()
  const [refused, setRefused] = useState<{ place: string; content: string }>()
  async function post(content: string) {
    if (input?.answers) {
      const { commentId, targetReplyId } = input.answers
      const thread = list.rows.find(({ id }) => id === commentId)
      await addReply({ content, noteId, commentId, targetReplyId }, thread)
      showToast({ title: '回复已发布', icon: 'success' })
      track(NoteViewDetailClickType.ReplyComment)
    } else {
      await addComment({ content, noteId }, list.rows)
      recordBehavior(noteId, ContentUserBehavior.Comment)
      showToast({ title: '评论已发布', icon: 'success' })
      track(NoteViewDetailClickType.Comment)
    }
  }

  const hasTypedOn = useRef(false)
  const send = useAction(async (content: string) => {
    if (!content.trim()) return showToast({ title: '内容不能为空' })
    hasTypedOn.current = false
    try {
      await showLoadingWhile({}, () => post(content))
    } catch (error) {
      setRefused({ place, content })
      throw error
    }
    setRefused(undefined)
    // The member may have begun another text meanwhile.
    if (!hasTypedOn.current) setInput((now) => (now === input ? undefined : now))
    void list.readAgain()
    onChanged()
  })

  const remove = useAction(
    async ({ contentType, contentId }: ReportNoteObject) => {
      if (!(await confirm('是否删除评论'))) return
      if (contentType === ReportContentType.Reply) {
        await showLoadingWhile({ title: '删除中' }, () => deleteReply(contentId))
        list.changeRow(
          () => true,
          (thread) => withoutReply(thread, contentId),
        )
        showToast({ title: '回复已删除' })
      } else {
        await showLoadingWhile({ title: '删除中' }, () => deleteComment(contentId))
        list.removeRow(({ id }) => id === contentId)
        showToast({ title: '评论已删除' })
      }
      onChanged()
    },
    undefined,
    { rowOf: ({ contentId }) => contentId },
  )

  return {
    list,
    getReplyData: moreReplies.run,
    onSetRepliesData: openInput,
    onCommentDelete: remove.run,
    input: {
      showInput: input !== undefined,
      refused: refused?.place === place ? refused.content : '',
      placeholder: input?.answers ? `回复 ${input.answers.repliesNickName}` : PLACEHOLDER,
      onChangeInputState: (show: boolean) => (show ? openInput() : setInput(undefined)),
      onType() {
        hasTypedOn.current = true
        setRefused(undefined)
      },
      onCarBarSend: send.run,
    },
  }
}
