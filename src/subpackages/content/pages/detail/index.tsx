import { useState } from 'react'

import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'

import { useNotePage } from '../../components/detail/useNotePage'
import { PictureNoteDetail } from './PictureNoteDetail'
import { ScrollVideoNotes } from './ScrollVideoNotes'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/content/pages/detail/index': {
      id: Id
      type?: string
      sensorNotePlate?: string
      sensorNoteLabel?: string
    }
  }
}

/** Opens any note: pictures on a page of their own, a video in a feed. */
function ContentNoteDetail() {
  const {
    id = '',
    type,
    sensorNotePlate,
    sensorNoteLabel,
  } = usePageQuery<'/subpackages/content/pages/detail/index'>()
  const [contentType, setContentType] = useState(type)
  // Its author may have put a video in the place of the pictures that the address speaks of.
  const page = useNotePage((note) => {
    if (String(note.id) === id && note.contentType) setContentType(note.contentType)
  })
  const Detail = contentType === 'VIDEO' ? ScrollVideoNotes : PictureNoteDetail
  return <Detail id={id} page={page} sensorNotePlate={sensorNotePlate} sensorNoteLabel={sensorNoteLabel} />
}

export default withBasicPage()(ContentNoteDetail)
