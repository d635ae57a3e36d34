import { useEffect, useRef } from 'react'

import { UserHomeTabId } from '@/common/enums/content'
import { useLoad } from '@/components/hooks/useLoad'
import { usePagedList } from '@/components/hooks/usePagedList'
import { openNote } from '@/features/content/openNote'
import { useNoteLike } from '@/features/content/useNoteLike'
import { eventCenter } from '@/platform/events'
import { appRouter } from '@/platform/navigation/appRouter'
import { refreshCurrPageData } from '@/platform/navigation/backParams'
import { usePageEvents } from '@/platform/navigation/PageHost'
import type { Id } from '@/services/client'
import type { PostedNote } from '@/services/content/note'
import { getMemberDraftList } from '@/services/content/notePublishing'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { Events } from '@/store/events'

import { userHomeLists } from '../../components/userHomeLists'
import { tabs } from './tabs'
import type { Home } from './trackUserHome'

const PER_PAGE = 10

export type DraftEntry = Awaited<ReturnType<typeof getDraftsCount>>

/** With one draft a page, there are as many pages as drafts. */
async function getDraftsCount() {
  const { data } = await getMemberDraftList({ page: 1, perPage: 1 })
  return { backgroundImgUrl: data?.result?.[0]?.coverUrl ?? '', draftCount: data?.totalPage ?? 0 }
}

/** The notes under the current tab of a home, and the way to the member's own drafts. */
export function useHomeNotes({ memberId, isOwnPage, currentTabId }: Home) {
  const sceneType = tabs[currentTabId][isOwnPage ? 'ownScene' : 'otherScene']
  const totalPages = useRef(new Map<string, number>())
  async function loadPage(page: number) {
    const { data } = await userHomeLists[sceneType](memberId, { page, perPage: PER_PAGE })
    totalPages.current.set(sceneType, data?.totalPage ?? 0)
    return data
  }
  const list = usePagedList(loadPage, [memberId, sceneType], requestErrorHandler, { keyOf: ({ id }) => id })
  const drafts = useLoad(isOwnPage && currentTabId === UserHomeTabId.Note && getDraftsCount)
  const onRefresh = () => Promise.all([list.onRefresh(), drafts.reload()])

  const { removeRow } = list
  useEffect(() => {
    const drop = (deletedId: Id) => removeRow(({ id }) => String(id) === String(deletedId))
    eventCenter.on(Events.NoteDelete, drop)
    return () => void eventCenter.off(Events.NoteDelete, drop)
  }, [removeRow])

  // A draft may have become a note; the editing of a note may have left a draft.
  const opened = useRef<'drafts' | 'note'>(undefined)
  usePageEvents({
    show() {
      if (opened.current === 'drafts') void onRefresh()
      if (opened.current === 'note') void drafts.reload()
      opened.current = undefined
    },
  })

  const onChangeLikeStatus = useNoteLike((change) =>
    list.changeRow(
      () => true,
      (note) => {
        const changed = change({ noteId: note.id, memberLiked: note.memberLike, likedCount: note.likeCount })
        return { ...note, memberLike: changed.memberLiked, likeCount: changed.likedCount }
      },
    ),
  )

  return {
    list,
    draftEntry: drafts.data?.draftCount ? drafts.data : undefined,
    onRefresh,
    onChangeLikeStatus,
    onNavigateToNotesDetail({ id, contentType }: PostedNote) {
      // The video feed goes on through this list.
      refreshCurrPageData({
        sceneType,
        memberId,
        noteList: list.rows,
        page: list.currentPage,
        perPage: PER_PAGE,
        totalNum: list.totalNum,
        totalPage: totalPages.current.get(sceneType),
      })
      opened.current = 'note'
      openNote(id, contentType)
    },
    onNavigateToDrafts() {
      opened.current = 'drafts'
      appRouter.navigateTo({ url: '/subpackages/content/pages/drafts/index' })
    },
  }
}
