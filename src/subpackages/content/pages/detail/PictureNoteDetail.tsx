import { NoteTheme } from '@/common/enums/content'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { LoadFailure } from '@/components/states/LoadFailure'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { useStore } from '@/store/store'
import { isSimplicityTheme } from '@/store/theme'

import { NoteDetailChatBar } from '../../components/detail/NoteDetailChatBar'
import { NoteDetailComment } from '../../components/detail/NoteDetailComment'
import { NoteDetailContent } from '../../components/detail/NoteDetailContent'
import { NoteDetailGoods } from '../../components/detail/NoteDetailGoods'
import { NoteDetailUserInfo } from '../../components/detail/NoteDetailUserInfo'
import { NoteSheets } from '../../components/detail/NoteSheets'
import type { NoteDetailProps } from '../../components/detail/useLoadedNote'
import { useNoteDetail } from '../../components/detail/useNoteDetail'
import { PictureNoteDetailSwiper } from './PictureNoteDetailSwiper'

export function PictureNoteDetail(props: NoteDetailProps) {
  const isSimplicity = useStore(isSimplicityTheme)
  const detail = useNoteDetail(props)
  const { load, note, goods, openShareMenu } = detail
  useLoadingIndicator(load.loading && !note)

  if (load.failed) return <LoadFailure error={load.error} onRetry={load.reload} />
  if (!note) return null
  const author = (
    <NoteDetailUserInfo {...detail.author} showShare={!isSimplicity} openShareMenu={openShareMenu} />
  )
  return (
    <>
      <NoteDetailComment {...detail.commentList} bottom={<VorlinSupport />}>
        {!isSimplicity && author}
        <PictureNoteDetailSwiper pictures={note.pictures ?? []} {...goods} openShareMenu={openShareMenu} />
        {isSimplicity && author}
        {!isSimplicity && goods.noteGoods.length > 0 && <NoteDetailGoods {...goods} />}
        <NoteDetailContent {...detail.content} showNoteComment={props.page.showNoteComment} />
      </NoteDetailComment>
      <NoteDetailChatBar {...detail.chatBar} theme={NoteTheme.Light} />
      <NoteSheets detail={detail} />
    </>
  )
}
