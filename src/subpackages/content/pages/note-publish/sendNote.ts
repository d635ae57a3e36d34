import type { Id } from '@/services/client'
import { getMemberNoteList } from '@/services/content/note'
import {
  type NoteBody,
  postAddDraft,
  postAddDraftByNote,
  postCreateNote,
  postCreateNoteByDraft,
  putEditDraft,
  putEditNote,
  putEditNoteByDraft,
} from '@/services/content/notePublishing'
import { isAnswerLost } from '@/services/request/errorMessages'

import { looksOf } from './buildNoteBody'

/** What is being edited: nothing, a note, a draft, or a draft that is to replace a note. */
export interface Origin {
  noteId?: Id
  draftId?: Id
}

/** Gives the draft's id, if the server tells it. */
export async function saveDraft(body: NoteBody, { noteId, draftId }: Origin) {
  if (draftId) return putEditDraft(draftId, body).then(() => draftId)
  return (await (noteId ? postAddDraftByNote({ ...body, noteId }) : postAddDraft(body))).data?.id
}

/** A new note may have arrived although its answer was lost. Its cover was stored for it alone, and tells which it is. */
async function findArrived(body: NoteBody, error: unknown) {
  if (!isAnswerLost(error)) throw error
  const { coverUrl } = looksOf(body)
  const latest = await getMemberNoteList({ page: 1, perPage: 10 }).catch(() => undefined)
  const arrived = latest?.data.result.find((note) => note.coverUrl === coverUrl)
  if (!arrived) throw error
  return { data: arrived }
}

/** Gives the note's id, if the server tells it. */
export async function publishNote(body: NoteBody, { noteId, draftId }: Origin) {
  const note = { ...body, status: 'PUBLISHED' } as const
  if (noteId) {
    await (draftId ? putEditNoteByDraft(noteId, { ...note, draftId }) : putEditNote(noteId, note))
    return noteId
  }
  const created = draftId ? postCreateNoteByDraft({ ...note, draftId }) : postCreateNote(note)
  return (await created.catch((error) => findArrived(body, error))).data?.id
}
