import { Pressable, Text, View } from 'react-native'

import { NoteSearchType } from '@/common/enums/search'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { NoteItem } from '@/features/content/NoteItem'
import { openNote } from '@/features/content/openNote'
import { useFreshNotes } from '@/features/content/savedNote'
import { transformNoteItemProps } from '@/features/content/transformNoteItemProps'
import { useNoteLike } from '@/features/content/useNoteLike'
import { GridCell } from '@/features/goods/search/GridCell'
import type { Id } from '@/services/client'
import { getNoteSearch, type NoteSearchQuery } from '@/services/goods/search'

import { ResultList } from './ResultList'
import { type Search, useSearchList } from './search'

export type NoteFilter = Pick<NoteSearchQuery, 'contentType' | 'sortType'>

interface Props {
  search: Search
  /** The page keeps it while other types show. */
  filter: NoteFilter
  onFilter: (filter: NoteFilter, label: string) => void
}

export function NoteResults({ search, filter, onFilter }: Props) {
  const list = useSearchList(search, (request) => getNoteSearch({ ...request, ...filter }), [filter])
  useFreshNotes(list)
  const onChangeLikeStatus = useNoteLike((change) => list.changeRow(() => true, change))

  function open(id: Id, type: string, title: string) {
    search.onSensorsTrack('', `笔记:${title}`)
    openNote(id, type)
  }

  return (
    <>
      <SearchResultNoteFilter filter={filter} onFilter={onFilter} />
      <ResultList
        what="笔记"
        list={list}
        columns={2}
        keyOf={({ noteId }) => noteId}
        renderRow={(note, index) => (
          <GridCell index={index}>
            <NoteItem
              key={note.noteId}
              {...transformNoteItemProps(note)}
              onClickItem={open}
              onChangeLikeStatus={onChangeLikeStatus}
            />
          </GridCell>
        )}
      />
    </>
  )
}

/** One of the two kinds is always chosen; a tap on the chosen order goes back to the server's own. */
function SearchResultNoteFilter({ filter, onFilter }: Omit<Props, 'search'>) {
  const look = useLook()
  const { primary } = useThemeTones()
  const kind = (label: string, contentType: NoteFilter['contentType']) => ({
    label,
    isChosen: filter.contentType === contentType,
    change: { contentType },
  })
  const order = (label: string, sortType: NoteSearchType) => ({
    label,
    isChosen: filter.sortType === sortType,
    change: { sortType: filter.sortType === sortType ? undefined : sortType },
  })
  const items = [
    kind('图片', 'PICTURE'),
    kind('视频', 'VIDEO'),
    order('热度', NoteSearchType.Hottest),
    order('最新', NoteSearchType.Latest),
  ]
  return (
    <View style={look.bar}>
      {items.map(({ label, isChosen, change }) => (
        <Pressable
          key={label}
          role="tab"
          aria-selected={isChosen}
          style={look.item}
          onPress={() => onFilter({ ...filter, ...change }, label)}
        >
          <Text style={[look.label, isChosen && [look.chosen, { color: primary }]]}>{label}</Text>
        </Pressable>
      ))}
    </View>
  )
}

const useLook = createLook({
  bar: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: '#e3e3e3', backgroundColor: '#fff' },
  item: { flex: 1, height: 88, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 26, color: '#666' },
  chosen: { fontWeight: 'bold' },
})
