import { Pressable, StyleSheet, Text, View } from 'react-native'

import { LongList } from '@/components/lists/LongList'
import { PagedListFoot } from '@/components/lists/PagedListFoot'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { PartFailure } from '@/components/states/PartFailure'
import { NOTE_COLUMN_WIDTH, NoteItem } from '@/features/content/NoteItem'
import { transformPostedNote } from '@/features/content/transformNoteItemProps'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { getImageUrlByGlobal } from '@/store/theme'

import { NoteCell } from '../../components/NoteCell'
import type { DraftEntry, useHomeNotes } from './useHomeNotes'

type Props = ReturnType<typeof useHomeNotes> & { emptyText: string }

/** A member's notes in two columns. The drafts come first. */
export function UserHomeNotes({ list, draftEntry, emptyText, onRefresh, onRetryDrafts, ...handlers }: Props) {
  const look = useLook()
  return (
    <LongList
      rows={draftEntry ? [draftEntry, ...list.rows] : list.rows}
      columns={2}
      keyOf={(row) => ('id' in row ? row.id : 'drafts')}
      renderRow={(row, index) => (
        <NoteCell index={index}>
          {'id' in row ? (
            <NoteItem
              {...transformPostedNote(row)}
              onClickItem={() => handlers.onNavigateToNotesDetail(row)}
              onChangeLikeStatus={handlers.onChangeLikeStatus}
            />
          ) : (
            <Drafts {...row} onPress={handlers.onNavigateToDrafts} />
          )}
        </NoteCell>
      )}
      onRefresh={onRefresh}
      onReachBottom={list.onLoadMore}
      header={onRetryDrafts && <PartFailure text="本地草稿加载失败" onRetry={onRetryDrafts} />}
      footer={
        <PagedListFoot list={list} empty={!draftEntry && <Text style={look.empty}>{emptyText}</Text>} />
      }
      bottom={<VorlinSupport />}
      style={look.list}
    />
  )
}

function Drafts({ backgroundImgUrl, draftCount, onPress }: DraftEntry & { onPress: () => void }) {
  const look = useLook()
  return (
    <Pressable role="link" style={look.drafts} onPress={onPress}>
      {backgroundImgUrl !== '' && <ImagePlus src={backgroundImgUrl} style={StyleSheet.absoluteFill} />}
      <View style={look.mask} />
      <ImagePlus src={getImageUrlByGlobal('content/note-directbox.png')} style={look.box} />
      <Text style={look.name}>本地草稿</Text>
      <View style={look.count}>
        <Text style={look.countLabel}>{`有${draftCount}篇笔记待发布`}</Text>
        <ImagePlus src={getImageUrlByGlobal('content/note-draft-right.png')} style={look.arrow} />
      </View>
    </Pressable>
  )
}

const useLook = createLook(
  {
    list: { backgroundColor: '#f6f6f6' },
    empty: { paddingVertical: 200, fontSize: 28, textAlign: 'center', color: '#767676' },
    drafts: {
      width: NOTE_COLUMN_WIDTH,
      height: NOTE_COLUMN_WIDTH,
      borderRadius: 16,
      overflow: 'hidden',
      alignItems: 'center',
      justifyContent: 'center',
    },
    mask: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.55)' },
    box: { width: 64, height: 64 },
    name: { marginTop: 12, fontSize: 30, fontWeight: 500, color: '#ffffff' },
    count: { marginTop: 12, flexDirection: 'row', alignItems: 'center' },
    countLabel: { fontSize: 24, color: '#ffffff' },
    arrow: { width: 28, height: 28 },
  },
  { list: { backgroundColor: 'transparent' } },
)
