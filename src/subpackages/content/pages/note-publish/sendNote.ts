import type { Id } from '@/services/client'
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

/** Gives the note's id, if the server tells it. */
export async function publishNote(body: NoteBody, { noteId, draftId }: Origin) {
  const note = { ...body, status: 'PUBLISHED' } as const
  if (!noteId)
    return (await (draftId ? postCreateNoteByDraft({ ...note, draftId }) : postCreateNote(note))).data?.id
  await (draftId ? putEditNoteByDraft(noteId, { ...note, draftId }) : putEditNote(noteId, note))
  return noteId
}
