import { MemberError } from '@/platform/MemberError'
import { getDraftDetail, getNoteDetail } from '@/services/content/notePublishing'
import { getContentTopicDetail } from '@/services/content/topic'

import { emptyForm, formOf, type NoteForm, withTopic } from './noteForm'
import type { Origin } from './sendNote'

export interface Opening {
  form: NoteForm
  origin: Origin
}

export interface EditorQuery {
  /** "normal", "editDraft" or "editNote". */
  mode?: string
  id?: string
  topicId?: string
}

export const isDraftMode = (mode?: string) => mode === 'editDraft'

/** What the page opens with: a stored note or draft, a new note on a topic, or an empty one. */
export async function loadOpening({ mode, id, topicId }: EditorQuery): Promise<Opening> {
  if (id) {
    const { data: stored } = await (isDraftMode(mode) ? getDraftDetail : getNoteDetail)(id)
    if (!stored) throw new MemberError('笔记不存在或已被删除')
    const origin = isDraftMode(mode) ? { draftId: id, noteId: stored.noteId ?? undefined } : { noteId: id }
    return { form: formOf(stored), origin }
  }
  const topic = topicId ? (await getContentTopicDetail(topicId)).data : undefined
  const form = topic ? withTopic(emptyForm, { ...topic, plateId: topic.plates?.[0]?.id ?? '' }) : emptyForm
  return { form, origin: {} }
}
