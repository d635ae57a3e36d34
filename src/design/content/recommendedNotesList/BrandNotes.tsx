import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Avatar } from '@/components/pictures/Avatar'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { NoteListItem } from '@/services/content/noteListItem'
import type { BrandNotesEntry } from '@/services/content/noteRecommendation'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  brand: BrandNotesEntry
  onOpenMerchant: () => void
  onOpenNote: (note: NoteListItem) => void
}

/** One merchant of a floor, with a row of its notes. */
export function BrandNotes({ brand: { name, newNote, notes }, onOpenMerchant, onOpenNote }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <View style={look.brand}>
      <View style={look.header}>
        <Text role="heading" numberOfLines={1} style={look.name}>
          {name}
        </Text>
        {!!newNote && <Text style={[look.badge, { backgroundColor: primary }]}>新笔记</Text>}
        <Pressable
          role="link"
          aria-label={`${name ?? ''}品牌馆`}
          hitSlop={13}
          style={look.hall}
          onPress={onOpenMerchant}
        >
          <Text style={look.hallText}>品牌馆</Text>
          <ImagePlus src={getImageUrlByGlobal('icon_arrow_right.png')} mode="aspectFit" style={look.arrow} />
        </Pressable>
      </View>
      {!!notes?.length && (
        <ScrollArea horizontal contentContainerStyle={look.notes}>
          {drawRows(notes, (note) => (
            <BrandNote key={note.noteId} note={note} onPress={() => onOpenNote(note)} />
          ))}
        </ScrollArea>
      )}
    </View>
  )
}

function BrandNote({ note, onPress }: { note: NoteListItem; onPress: () => void }) {
  const look = useLook()
  const { avatarUrl, cornerIconUrl, nickName } = note.authorMemberInfo ?? {}
  return (
    <Pressable role="link" style={look.card} onPress={onPress}>
      <View style={look.cover}>
        <BackgroundImage src={note.coverUrl ?? undefined} />
        {note.contentType === 'VIDEO' && (
          <ImagePlus src={getImageUrlByGlobal('content/icon_palyer.png')} alt="视频" style={look.play} />
        )}
      </View>
      <View style={look.author}>
        <View>
          <Avatar src={avatarUrl ?? undefined} size={20} />
          {!!cornerIconUrl && <ImagePlus src={cornerIconUrl} style={look.identity} />}
        </View>
        <Text numberOfLines={1} style={look.nickName}>
          {nickName}
        </Text>
      </View>
      <Text numberOfLines={2} style={look.title}>
        {note.title}
      </Text>
    </Pressable>
  )
}

const useLook = createLook({
  brand: { paddingBottom: 24 },
  header: { minHeight: 84, paddingHorizontal: 32, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flexShrink: 1, fontSize: 32, fontWeight: 500, color: '#000' },
  badge: {
    flexShrink: 0,
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: 20,
    color: '#fff',
  },
  hall: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center' },
  hallText: { fontSize: 24, color: '#999' },
  arrow: { width: 28, height: 28 },
  notes: { paddingHorizontal: 32, gap: 16 },
  card: {
    width: 280,
    paddingBottom: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: '#e3e3e3',
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  cover: { height: 280, backgroundColor: '#f2f2f2' },
  play: { position: 'absolute', top: 14, right: 14, width: 36, height: 36 },
  author: { marginTop: 16, marginHorizontal: 16, flexDirection: 'row', alignItems: 'center', gap: 8 },
  identity: { position: 'absolute', right: 0, bottom: 0, width: 16, height: 16, borderRadius: 8 },
  nickName: { flex: 1, fontSize: 22, color: '#666' },
  title: { marginTop: 8, marginHorizontal: 16, fontSize: 26, lineHeight: 38, color: '#000' },
})
