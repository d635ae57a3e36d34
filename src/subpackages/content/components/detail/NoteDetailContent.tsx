import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import type { Id } from '@/services/client'
import type { NoteTopic } from '@/services/content/note'

export interface NoteContentProps {
  title: string
  content: string
  topics: NoteTopic[]
  publishTime: string
  editTime: string
  onNavigateToTopic: (topicId: Id) => void
}

export const timeLineOf = ({ publishTime, editTime }: NoteContentProps) =>
  editTime ? `编辑于${editTime}` : publishTime

/** The written part of a picture note. */
export function NoteDetailContent({
  showNoteComment,
  ...note
}: NoteContentProps & { showNoteComment: boolean }) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <View style={[look.block, showNoteComment && look.border]}>
      <Text role="heading" style={[look.text, look.title]}>
        {note.title}
      </Text>
      {note.content !== '' && <Text style={look.text}>{note.content}</Text>}
      {note.topics.length > 0 && (
        <View style={look.topics}>
          <TopicTags {...note} style={[look.topic, { color: primary }]} />
        </View>
      )}
      <Text style={look.time}>{timeLineOf(note)}</Text>
      <View style={look.divider} />
    </View>
  )
}

export const TopicTags = ({
  topics,
  onNavigateToTopic,
  style,
}: NoteContentProps & { style: StyleProp<TextStyle> }) =>
  drawRows(topics, ({ id, name }) => (
    <Pressable key={id} role="link" hitSlop={12} style={styles.tag} onPress={() => onNavigateToTopic(id)}>
      <Text style={style}>{`#${name ?? ''}`}</Text>
    </Pressable>
  ))

const styles = StyleSheet.create({ tag: { flexShrink: 1 } })

const useLook = createLook(
  {
    block: { paddingVertical: 48, paddingHorizontal: 32, gap: 24 },
    border: {},
    text: { fontSize: 32, lineHeight: 44, color: '#000000' },
    title: { fontWeight: 'bold' },
    topics: { alignItems: 'flex-start' },
    topic: { fontSize: 28, lineHeight: 40 },
    time: { fontSize: 24, lineHeight: 32, color: '#999999' },
    divider: { position: 'absolute', left: 32, bottom: 0, width: 686, height: 2, backgroundColor: '#EDEEEE' },
  },
  { border: { borderBottomWidth: 2, borderColor: '#000000' }, divider: { display: 'none' } },
)
