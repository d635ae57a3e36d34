import type { Topic, TopicNote } from '@/services/content/topic'
import { captureException } from '@/services/errorReporter'
import { Sensors } from '@/session/tracking/analytics'
import { type HashtagListClickType, SensorsEvent } from '@/session/tracking/analyticsVocabulary'

export function trackTopicClick(topic: Topic, kind: HashtagListClickType, note?: TopicNote) {
  const author = note?.authorMemberInfo
  try {
    Sensors.track(SensorsEvent.NoteViewTopicClick, {
      note_topic: topic.name,
      note_topic_type: kind,
      ...(author && { author_id: author.memberId, author_name: author.nickName }),
      ...(note && { click_note_id: note.id, note_name: note.title }),
    })
  } catch (error) {
    captureException(error)
  }
}
