import { useRef } from 'react'

import { UserHomeTabId } from '@/common/enums/content'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { usePagedList } from '@/components/hooks/usePagedList'
import { useToldReaction } from '@/features/content/noteReaction'
import { openNote } from '@/features/content/openNote'
import { useFreshNotes, useSavedNote } from '@/features/content/savedNote'
import { useNoteLike } from '@/features/content/useNoteLike'
import { appRouter } from '@/platform/navigation/appRouter'
import { refreshCurrPageData } from '@/platform/navigation/backParams'
import type { PostedNote } from '@/services/content/note'
import { getMemberDraftList } from '@/services/content/notePublishing'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import { userHomeLists } from '../../components/userHomeLists'
import { tabs } from './tabs'
import type { Home } from './trackUserHome'

const PER_PAGE = 10

export type DraftEntry = Awaited<ReturnType<typeof getDraftsCount>>

/** With one draft a page, there are as many pages as drafts. */
async function getDraftsCount() {
  const { data } = await getMemberDraftList({ page: 1, perPage: 1 })
  return { backgroundImgUrl: data.result[0]?.coverUrl ?? '', draftCount: data.totalPage ?? 0 }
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
  const drafts = useLoadOnShow(isOwnPage && currentTabId === UserHomeTabId.Note && getDraftsCount)
  const onRefresh = () => Promise.all([list.onRefresh(), drafts.reload()])

  useFreshNotes(list)
  useSavedNote((saved) => {
    void drafts.reload()
    const isNew = !!saved.id && !list.rows.some(({ id }) => String(id) === String(saved.id))
    if (isNew && isOwnPage) void list.readAgain()
  })

  useToldReaction(({ noteId, kind, isGiven }) => {
    if (kind !== 'collect' || !isOwnPage || currentTabId !== UserHomeTabId.Collect) return
    if (isGiven) void list.readAgain()
    else list.removeRow(({ id }) => String(id) === String(noteId))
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
    onRetryDrafts: drafts.failed ? drafts.reload : undefined,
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
      openNote(id, contentType)
    },
    onNavigateToDrafts: () => appRouter.navigateTo({ url: '/subpackages/content/pages/drafts/index' }),
  }
}
