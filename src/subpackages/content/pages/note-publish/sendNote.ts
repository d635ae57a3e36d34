import type { Id } from '@/services/client'
import { getMemberNoteList } from '@/services/content/note'
import {
  getMemberDraftList,
  type NewNote,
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
import { addOnce } from '@/session/addOnce'

import { looksOf } from './buildNoteBody'

/** What is being edited: nothing, a note, a draft, or a draft that is to replace a note. */
export interface Origin {
  noteId?: Id
  draftId?: Id
}

async function findDraft(body: NoteBody) {
  const { data } = await getMemberDraftList({ page: 1, perPage: 10 })
  return data.result.find(({ coverUrl }) => coverUrl === looksOf(body).coverUrl)?.id
}

/** Gives the draft's id, if the server tells it. */
export async function saveDraft(body: NoteBody, { noteId, draftId }: Origin) {
  if (draftId) return putEditDraft(draftId, body).then(() => draftId)
  if (noteId) return (await postAddDraftByNote({ ...body, noteId })).data?.id
  return addOnce(
    body,
    async () => (await postAddDraft(body)).data?.id,
    () => findDraft(body),
  )
}

type Cover = ReturnType<typeof looksOf>['coverUrl']

/** The covers of new notes whose answer was lost. Each was stored for its note alone, and tells which that is. */
const inDoubt = new Set<Cover>()

async function findArrived(coverUrl: Cover) {
  const { data } = await getMemberNoteList({ page: 1, perPage: 10 })
  return data.result.find((note) => note.coverUrl === coverUrl)?.id
}

async function createNote(note: NewNote, draftId?: Id) {
  const { coverUrl } = looksOf(note)
  // The last try may have arrived after all, and the member may have changed the note since.
  const arrived = inDoubt.has(coverUrl) && (await findArrived(coverUrl))
  if (arrived) return putEditNote(arrived, note).then(() => arrived)
  try {
    return (await (draftId ? postCreateNoteByDraft({ ...note, draftId }) : postCreateNote(note))).data?.id
  } catch (error) {
    if (!isAnswerLost(error)) throw error
    inDoubt.add(coverUrl)
    const id = await findArrived(coverUrl)
    if (!id) throw error
    return id
  }
}

/** Gives the note's id, if the server tells it. */
export async function publishNote(body: NoteBody, { noteId, draftId }: Origin) {
  const note = { ...body, status: 'PUBLISHED' } as const
  if (!noteId) return createNote(note, draftId)
  await (draftId ? putEditNoteByDraft(noteId, { ...note, draftId }) : putEditNote(noteId, note))
  return noteId
}
