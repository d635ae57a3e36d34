import { useRef, useState } from 'react'
import { View, type ViewStyle } from 'react-native'

import { ScrollVideoNotesSceneType } from '@/common/enums/content'
import { NoteSearchType } from '@/common/enums/search'
import { Area, type AreaStyle } from '@/components/frames/Area'
import { useChannelEvent } from '@/components/hooks/useChannelEvent'
import { usePagedList } from '@/components/hooks/usePagedList'
import { StickyScrollViewItem } from '@/components/lists/StickyScrollViewItem'
import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'
import type { PageProps } from '@/design/engine/tree'
import { usePageMerchant, usePageMerchantId } from '@/design/shared/pageMerchant'
import { NoteItem } from '@/features/content/NoteItem'
import { openNote } from '@/features/content/openNote'
import { useFreshNotes } from '@/features/content/savedNote'
import { transformNoteItemProps } from '@/features/content/transformNoteItemProps'
import { useNoteLike } from '@/features/content/useNoteLike'
import { trackBrandpageClick } from '@/features/merchants/trackMerchant'
import { refreshCurrPageData } from '@/platform/navigation/backParams'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { NoteListItem } from '@/services/content/noteListItem'
import { captureException } from '@/services/errorReporter'
import { getMerchantNoteList } from '@/services/merchants/merchant'
import { MerchantPageClickType } from '@/session/tracking/analyticsVocabulary'
import { Events } from '@/store/events'

import { NoteColumns } from '../NoteColumns'
import { type MerchantNotesLabelStyle, type NoteSort, sortNames, SortTabs } from './SortTabs'

export enum MerchantNotesLabelPosition {
  Normal,
  ScrollTopping,
}

interface Props extends PageProps {
  label?: { type?: MerchantNotesLabelStyle; position?: MerchantNotesLabelPosition; labelStyle?: ViewStyle }
  style?: AreaStyle
}

const PER_PAGE = 10

/** What members have written about the merchant on whose page it stands. */
export default function MerchantNotes({ label = {}, style = {}, event }: Props) {
  const look = useLook()
  const { storeId, subsiteId } = usePageQuery()
  const merchantId = usePageMerchantId()
  const merchant = usePageMerchant()
  const [sortType, setSortType] = useState<NoteSort>(NoteSearchType.Hottest)
  const params = { merchantId, subsiteId: storeId || subsiteId, sortType }
  const totalPage = useRef(0)

  async function loadPage(page: number) {
    const { data } = await getMerchantNoteList({ ...params, page, pageSize: PER_PAGE })
    totalPage.current = data?.totalPage ?? 0
    return data
  }
  const list = usePagedList(!!merchantId && loadPage, [params], captureException, {
    keyOf: ({ noteId }) => noteId,
  })
  useChannelEvent(event, Events.PageScrollToLower, list.onLoadMore)
  useFreshNotes(list)
  const onChangeLikeStatus = useNoteLike((change) => list.changeRow(() => true, change))

  /** The video feed goes on through this list. */
  const handOverToVideoFeed = () =>
    refreshCurrPageData({
      sceneType: ScrollVideoNotesSceneType.MerchantNotes,
      noteList: list.rows,
      params,
      page: list.currentPage,
      perPage: PER_PAGE,
      totalPage: totalPage.current,
      totalNum: list.totalNum,
    })

  function open(note: NoteListItem) {
    if (note.contentType === 'VIDEO') handOverToVideoFeed()
    openNote(note.noteId, note.contentType)
    trackBrandpageClick(merchant, MerchantPageClickType.Note, { ...note, label: sortNames[sortType] })
  }

  const { paddingTop = 16, paddingBottom = 16, backgroundImage } = style
  const backgroundColor = style.backgroundColor || '#fff'
  return (
    <Area style={{ paddingTop, paddingBottom, backgroundColor, backgroundImage }}>
      <StickyScrollViewItem
        stickyEnabled={label.position === MerchantNotesLabelPosition.ScrollTopping}
        style={!backgroundImage && { backgroundColor }}
      >
        <SortTabs
          type={label.type}
          style={label.labelStyle}
          currentTabId={sortType}
          onTabChange={setSortType}
        />
      </StickyScrollViewItem>
      {list.failed && <LoadFailure error={list.error} onRetry={list.onRefresh} style={look.failure} />}
      <View style={[list.rows.length > 0 && look.notes, list.loading && look.awaited]}>
        <NoteColumns
          columns={[0, 1].map((side) => list.rows.filter((_, index) => index % 2 === side))}
          renderNote={(note) => (
            <NoteItem
              key={note.noteId}
              {...transformNoteItemProps(note)}
              coverWidth={undefined}
              coverHeight={undefined}
              onClickItem={() => open(note)}
              onChangeLikeStatus={onChangeLikeStatus}
            />
          )}
        />
      </View>
    </Area>
  )
}

const useLook = createLook({
  notes: { paddingTop: 18 },
  // The page must not shrink under the member's finger while the other tab loads.
  awaited: { minHeight: 1400 },
  failure: { paddingVertical: 64 },
})
