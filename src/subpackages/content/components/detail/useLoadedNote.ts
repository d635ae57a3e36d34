import { useEffect } from 'react'

import { ContentUserBehavior } from '@/common/enums/content'
import { useLoad } from '@/components/hooks/useLoad'
import { useIsPageShown } from '@/platform/navigation/PageHost'
import { useLatest } from '@/platform/useLatest'
import { getNotesDetail, type NoteDetail } from '@/services/content/note'
import type { Reason } from '@/services/orders/reason'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import { obstacleTo } from './noteRules'
import { type NoteOrigin, recordBehavior, sensorsViewTrack } from './trackNote'
import { useBackPage } from './useBackPage'
import type { NotePage } from './useNotePage'

export interface NoteDetailProps extends NoteOrigin {
  id: string
  page: NotePage
  /** False for a note that a feed holds ready beside the one on screen. */
  isCurrent?: boolean
}

export interface LoadedNote {
  obstacle?: string
  note?: NoteDetail
  reportReasons?: Reason[]
  commentReportReasons?: Reason[]
}

/** A note with the reasons for reporting it. What stands in its way is told only once the member has it before them. */
export function useLoadedNote({ id, page, isCurrent = true, ...origin }: NoteDetailProps) {
  const load = useLoad<LoadedNote>(
    async (signal) => {
      const reasons = page.loadReasons()
      const note = id ? (await getNotesDetail(id)).data : null
      const obstacle = obstacleTo(note, page.viewerId)
      if (!note || obstacle || signal.aborted) return { obstacle }
      recordBehavior(id, ContentUserBehavior.Click)
      const loaded = { note, ...(await reasons) }
      if (!signal.aborted) sensorsViewTrack(note, origin)
      return loaded
    },
    [id],
  )

  const isOnScreen = useIsPageShown() && isCurrent
  const backPage = useLatest(useBackPage())
  const { error } = load
  const obstacle = load.data?.obstacle
  useEffect(() => {
    if (isOnScreen && obstacle) void backPage(obstacle)
  }, [isOnScreen, obstacle, backPage])
  useEffect(() => {
    if (isCurrent && error) requestErrorHandler(error)
  }, [isCurrent, error])

  return load
}
