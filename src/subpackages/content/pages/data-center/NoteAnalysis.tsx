import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { usePagedList } from '@/components/hooks/usePagedList'
import { LoadingStatusEnum, LoadMore } from '@/components/lists/LoadMore'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { openNote } from '@/features/content/openNote'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import type { Id } from '@/services/client'
import { AnalyzeSort, getNotesAnalysis, type NoteAnalysisItem } from '@/services/content/creatorData'

import { figureLines } from '../../components/creator/figureLines'
import { OptionButton } from './OptionButton'

const sorts = [
  { text: '按浏览量排序', value: AnalyzeSort.ViewDesc },
  { text: '按发布时间排序', value: AnalyzeSort.PublishTimeDesc },
]

export function NoteAnalysis({ memberId }: { memberId: Id }) {
  const look = useLook()
  // Every press starts the list over, also one on the selected order.
  const [{ analyzeSort, presses }, setSort] = useState({ analyzeSort: AnalyzeSort.ViewDesc, presses: 0 })
  const notes = usePagedList(
    (page) => getNotesAnalysis({ memberId, analyzeSort, page, perPage: 10 }),
    [presses],
  )
  useLoadingIndicator(notes.status === LoadingStatusEnum.Loading)
  return (
    <>
      <View role="radiogroup" style={look.sorts}>
        {sorts.map(({ text, value }) => (
          <OptionButton
            key={value}
            text={text}
            isSelected={value === analyzeSort}
            style={look.sort}
            onPress={() => setSort({ analyzeSort: value, presses: presses + 1 })}
          />
        ))}
      </View>
      <PagedList
        key={presses}
        list={notes}
        keyOf={({ noteId }) => noteId}
        renderRow={(note) => <AnalysedNote {...note} />}
        onRefresh={undefined}
        lowerThreshold={100}
        noMoreText="没有更多"
        empty={<LoadMore status={LoadingStatusEnum.NoMore} noMoreText="没有更多" />}
        bottom={<VorlinSupport />}
        style={look.list}
      />
    </>
  )
}

function AnalysedNote(note: NoteAnalysisItem) {
  const look = useLook()
  return (
    <Pressable role="link" style={look.row} onPress={() => openNote(note.noteId, note.contentType)}>
      <View style={look.box}>
        {!!note.coverUrl && <ImagePlus src={note.coverUrl} mode="widthFix" style={look.cover} />}
      </View>
      <View style={look.texts}>
        <Text numberOfLines={1} style={look.title}>
          {note.title}
        </Text>
        {figureLines(note).map((line) => (
          <Text key={line} style={look.figures}>
            {line}
          </Text>
        ))}
      </View>
    </Pressable>
  )
}

const useLook = createLook(
  {
    sorts: {
      flexDirection: 'row',
      gap: 26,
      paddingHorizontal: 40,
      paddingVertical: 24,
      backgroundColor: '#fff',
    },
    sort: { paddingHorizontal: 28 },
    list: { backgroundColor: '#fff' },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 24,
      marginHorizontal: 40,
      paddingVertical: 24,
      borderBottomWidth: 1,
      borderColor: '#e3e3e3',
    },
    box: {
      width: 152,
      height: 152,
      justifyContent: 'center',
      borderRadius: 12,
      overflow: 'hidden',
      backgroundColor: '#f2f2f2',
    },
    cover: { width: 152, flexShrink: 0 },
    texts: { flex: 1, gap: 10 },
    title: { fontSize: 28, fontWeight: 500, color: '#000' },
    figures: { fontSize: 24, color: '#999' },
  },
  { sorts: { backgroundColor: 'transparent' }, list: { backgroundColor: 'transparent' } },
)
