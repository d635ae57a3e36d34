import { useState } from 'react'
import { Text, View } from 'react-native'

import { Area, type AreaStyle } from '@/components/frames/Area'
import { useChannelEvent } from '@/components/hooks/useChannelEvent'
import { drawRows } from '@/components/lists/drawRows'
import { StickyScrollViewItem } from '@/components/lists/StickyScrollViewItem'
import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'
import type { PageProps } from '@/design/engine/tree'
import { NoteItem } from '@/features/content/NoteItem'
import { openNote } from '@/features/content/openNote'
import { transformNoteItemProps } from '@/features/content/transformNoteItemProps'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { NoteListItem } from '@/services/content/noteListItem'
import type { BrandNotesEntry } from '@/services/content/noteRecommendation'
import { NoteListClickType } from '@/session/tracking/analyticsVocabulary'
import { Events } from '@/store/events'

import { NoteColumns } from '../NoteColumns'
import { trackBlockFunction, trackTitledBlock } from '../trackHomeBlock'
import { BrandNotes } from './BrandNotes'
import { dealNotes } from './dealNotes'
import { type BrandFloor, FeedTabs, FloorTags } from './FeedTabs'
import {
  type LabelSettings,
  recommendationTab,
  RecommendedNotesLabelPosition,
  RecommendedNotesLabelStyle,
  RecommendedNotesListTabId,
  RecommendedNotesMode,
  type TabEntity,
  usualTabs,
} from './settings'
import { useFeedTracking } from './useFeedTracking'
import { useRecommendedNotes } from './useRecommendedNotes'

interface Props extends PageProps {
  entities?: TabEntity[]
  mode?: RecommendedNotesMode
  /** How many notes a tab has that does not page. */
  quantity?: number
  label?: LabelSettings
  style?: AreaStyle
  componentsTitle?: string
}

/** The community's feed: what it recommends, what those write whom the member follows, and the brands by floor. */
export default function RecommendedNotesList(props: Props) {
  const {
    entities = usualTabs,
    mode = RecommendedNotesMode.Waterfall,
    label = {},
    style = {},
    componentsTitle,
  } = props
  const look = useLook()
  const tabs = entities.filter(({ enabled }) => enabled)
  const [chosenTab, setChosenTab] = useState<RecommendedNotesListTabId>()
  const tab = tabs.find(({ value }) => value === chosenTab) ?? tabs[0] ?? recommendationTab
  const isBrandTab = tab.value === RecommendedNotesListTabId.Brand
  const feed = useRecommendedNotes(tab.value, mode, props.quantity)
  useChannelEvent(props.event, Events.PageScrollToLower, feed.loadMore)

  const plateOf = ({ value }: TabEntity) =>
    (value === RecommendedNotesListTabId.Brand && feed.floor?.name) || ''
  const { trackList, trackTap } = useFeedTracking(props.pageType, tab.label, plateOf(tab))

  function chooseTab(next: TabEntity) {
    setChosenTab(next.value)
    trackBlockFunction(`笔记列表“${next.label}”页签`, componentsTitle)
    trackTitledBlock(next.label, componentsTitle)
    trackList(next.label, plateOf(next))
  }

  function chooseFloor({ id, name }: BrandFloor) {
    feed.chooseFloor(id)
    trackList(tab.label, name)
  }

  function open(note: NoteListItem, merchantName?: string | null) {
    openNote(note.noteId, note.contentType, {
      sensorNotePlate: plateOf(tab),
      sensorNoteLabel: merchantName ?? '',
    })
    trackTap(note, NoteListClickType.Notes, merchantName ?? undefined)
  }

  function like(note: NoteListItem) {
    feed.onChangeLikeStatus(note.noteId, !!note.memberLiked)
    trackTap(note, NoteListClickType.Like)
  }

  function openMerchant({ id: merchantId, subsiteId, name }: BrandNotesEntry) {
    const query = { merchantId, subsiteId, merchantPageSource: 'HomeMerchantTab' }
    appRouter.navigateTo({ url: pageUrl('/subpackages/merchant/index', query) })
    trackTap({ noteId: '', title: name }, NoteListClickType.Notes, '品牌馆')
  }

  function renderList() {
    if (isBrandTab && feed.brands.length > 0)
      return drawRows(feed.brands, (brand) => (
        <BrandNotes
          key={[feed.floor?.id, brand.id].join('/')}
          brand={brand}
          onOpenMerchant={() => openMerchant(brand)}
          onOpenNote={(note) => open(note, brand.name)}
        />
      ))
    if (feed.notes.length > 0)
      return (
        <NoteColumns
          columns={dealNotes(feed.notes)}
          renderNote={(note) => (
            <NoteItem
              key={note.noteId}
              {...transformNoteItemProps(note)}
              onClickItem={() => open(note)}
              onChangeLikeStatus={() => like(note)}
            />
          )}
        />
      )
    if (feed.failure) return <LoadFailure {...feed.failure} style={look.failure} />
    return <Text style={look.empty}>{feed.isLoading ? '精彩正在呈现' : '抱歉，没有相关内容'}</Text>
  }

  const { paddingTop = 16, paddingBottom = 16, backgroundColor, backgroundImage } = style
  return (
    <Area style={{ paddingTop, paddingBottom, backgroundColor, backgroundImage }}>
      <StickyScrollViewItem
        stickyEnabled={label.position === RecommendedNotesLabelPosition.ScrollTopping}
        style={!backgroundImage && { backgroundColor }}
      >
        <FeedTabs tabs={tabs} current={tab} label={label} onChoose={chooseTab} />
        {label.type === RecommendedNotesLabelStyle.StyleThree && <View style={look.belowLine} />}
        {isBrandTab && feed.floors.length > 0 && (
          <FloorTags floors={feed.floors} current={feed.floor} onChoose={chooseFloor} />
        )}
      </StickyScrollViewItem>
      {renderList()}
    </Area>
  )
}

const useLook = createLook({
  belowLine: { height: 32 },
  failure: { paddingVertical: 96 },
  empty: { paddingVertical: 160, fontSize: 28, color: '#767676', textAlign: 'center' },
})
