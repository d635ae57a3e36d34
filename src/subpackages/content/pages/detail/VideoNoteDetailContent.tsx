import { useState } from 'react'
import { ScrollView, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { useWindow } from '@/platform/window'

import { type NoteContentProps, timeLineOf, TopicTags } from '../../components/detail/NoteDetailContent'

/** The written part of a video note: two lines of it, until the member unfolds the rest. */
export function VideoNoteDetailContent(note: NoteContentProps) {
  const look = useLook()
  const { height } = useWindow()
  const [isUnfolded, setUnfolded] = useState(false)
  const words = (
    <>
      <Text style={look.title}>{note.title}</Text>
      {note.content !== '' && ` ${note.content}`}
    </>
  )
  return (
    <View style={[look.block, isUnfolded && look.masked]}>
      <View style={look.foldable}>
        {isUnfolded ? (
          <ScrollView nestedScrollEnabled style={[look.written, { maxHeight: height / 2 }]}>
            <Text style={look.text}>{words}</Text>
          </ScrollView>
        ) : (
          <Text numberOfLines={2} style={[look.written, look.text]}>
            {words}
          </Text>
        )}
        <Text
          role="button"
          aria-expanded={isUnfolded}
          style={look.toggle}
          onPress={() => setUnfolded(!isUnfolded)}
        >
          {isUnfolded ? '收起' : '展开'}
        </Text>
      </View>
      {note.topics.length > 0 && (
        <View style={look.topics}>
          <TopicTags {...note} style={look.topic} />
        </View>
      )}
      <Text style={look.time}>{timeLineOf(note)}</Text>
    </View>
  )
}

const faint = 'rgba(255, 255, 255, 0.5)'

const useLook = createLook({
  block: { paddingHorizontal: 32, paddingBottom: 32 },
  foldable: { flexDirection: 'row', alignItems: 'flex-end' },
  masked: { paddingTop: 24, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  written: { flex: 1 },
  text: { fontSize: 28, lineHeight: 44, color: '#ffffff' },
  title: { fontWeight: 'bold' },
  topics: { marginTop: 24, flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  topic: { fontSize: 28, lineHeight: 44, fontWeight: 500, color: '#ffffff' },
  time: { marginTop: 8, fontSize: 24, color: faint },
  // The padding takes a finger, and adds no line to a text of one.
  toggle: { marginTop: -24, paddingTop: 24, paddingLeft: 24, fontSize: 28, lineHeight: 44, color: faint },
})
