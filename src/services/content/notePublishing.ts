import { type Answer, del, get, type Id, type PagedResult, type PageQuery, post, put } from '../client'
import type { NoteContentType } from './note'

/** What the member writes. */
export interface NewNote {
  title: string
  content: string
  contentType: NoteContentType
  status: 'PUBLISHED'
  topicIds: Id[]
  address?: object
  pictures?: object[]
  video?: object
  plateId?: Id
}

/** A note or a draft, as it is opened for editing. */
export interface EditedNote {
  title: string
  content: string
  contentType: NoteContentType
  topics: { id: Id; name: string }[]
  address?: object
  pictures?: object[]
  video?: object
  plateId?: Id
}

export interface EditedDraft extends EditedNote {
  /** The published note that the draft is to replace. */
  noteId?: Id
}

interface OfDraft {
  draftId: Id
}

interface OfNote {
  noteId: Id
}

interface Created {
  id: Id
}

/** Tells by their codes what the member may do, for example attach goods to a note. */
export const getSocialIdentityTagFunctions = (): Answer<{ functionResources: { code: string }[] }> =>
  get('/SHOW/front/social_identity_tags/functions')

export const getNoteDetail = (id: Id): Answer<EditedNote> => get('/SHOW/front/notes/{id}', { id })

export const getDraftDetail = (id: Id): Answer<EditedDraft> => get('/SHOW/front/drafts/{id}', { id })

export const postCreateNote = (note: NewNote): Answer<Created> => post('/SHOW/front/notes', note)

export const postCreateNoteByDraft = (note: NewNote & OfDraft): Answer<Created> =>
  post('/SHOW/front/notes/by_draft', note)

export const putEditNote = (noteId: Id, note: NewNote): Answer =>
  put('/SHOW/front/notes/{noteId}', note, { noteId })

export const putEditNoteByDraft = (noteId: Id, note: NewNote & OfDraft): Answer =>
  put('/SHOW/front/notes/{noteId}/by_draft', note, { noteId })

export const postAddDraft = (draft: Partial<NewNote>): Answer<Created> => post('/SHOW/front/drafts', draft)

export const postAddDraftByNote = (draft: Partial<NewNote> & OfNote): Answer<Created> =>
  post('/SHOW/front/drafts/by_note', draft)

export const putEditDraft = (id: Id, draft: Partial<NewNote>): Answer =>
  put('/SHOW/front/drafts/{id}', draft, { id })

export const getMemberDraftList = (query: PageQuery): Answer<PagedResult<Created>> =>
  get('/SHOW/front/drafts/mine', query)

export const deleteDraft = (id: Id): Answer => del('/SHOW/front/drafts/{id}', { id })

export const getNoteGoods = (id: Id): Answer<unknown[]> => get('/SHOW/public/notes/{id}/goods', { id })

export const getDraftGoods = (id: Id): Answer<unknown[]> => get('/SHOW/front/drafts/{id}/goods', { id })

/** These are all of the note's goods from now on. */
export const putShareGoodByNote = (noteId: Id, goods: { goodsIds: Id[] }): Answer =>
  put('/SHOW/front/notes/{noteId}/goods', goods, { noteId })

export const putShareGoodByDraft = (draftId: Id, goods: { goodsIds: Id[] }): Answer =>
  put('/SHOW/front/drafts/{draftId}/goods', goods, { draftId })
