import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Disabled } from '@/page-shell/disabled'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { useStore } from '@/store/store'

import { loadOpening } from './loadOpening'
import { NoteEditor } from './NoteEditor'
import { useLinkedGoods } from './useLinkedGoods'
import { useUnsentNote } from './useUnsentNote'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/content/pages/note-publish/index': {
      mode: 'normal' | 'editDraft' | 'editNote'
      id?: Id
      topicId?: Id
    }
  }
}

/** Writes a new note, or edits a draft or a published one. What one member has written is not left to the next. */
function NotePublish() {
  useLoginNeeded()
  const memberId = useStore((state) => state.member.entity?.id)
  return memberId === undefined ? null : <MemberNote key={memberId} />
}

function MemberNote() {
  const query = usePageQuery<'/subpackages/content/pages/note-publish/index'>()
  const { unsent, keepIfLeft } = useUnsentNote()
  const linkedGoods = useLinkedGoods(query, unsent?.goods)
  const opening = useLoad(() => loadOpening(query), [], captureException, { keep: true })
  useLoadingIndicator(opening.loading && !!(query.id || query.topicId))
  if (opening.failed) return <LoadFailure error={opening.error} onRetry={opening.reload} />
  if (!opening.data) return null
  return (
    <NoteEditor
      opening={opening.data}
      unsent={unsent?.form}
      linkedGoods={linkedGoods}
      onFailed={(form) => keepIfLeft({ form, goods: linkedGoods.isChanged ? linkedGoods.goods : undefined })}
    />
  )
}

export default withBasicPage([Disabled.Share, Disabled.ShareTimeline])(NotePublish)
