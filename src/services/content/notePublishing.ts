import {
  type Answer,
  del,
  get,
  getList,
  type Id,
  type PagedResult,
  type PageQuery,
  post,
  put,
} from '../client'
import type {
  NoteContentType,
  NoteDetail,
  NoteGoods,
  NotePicture,
  NotePlace,
  NoteVideo,
  PostedNote,
} from './note'

/** What the member has written. */
export interface NoteBody {
  title: string
  content: string
  contentType: NoteContentType
  topicIds: Id[]
  address: NotePlace | null
  /** None for a video. */
  pictures: NotePicture[]
  /** An empty record for pictures. */
  video: Partial<Omit<NoteVideo, 'videoDuration'>> & { videoDuration?: string | null }
  plateId?: Id
}

export interface NewNote extends NoteBody {
  status: 'PUBLISHED'
}

/** A note or a draft, as it is opened for editing. */
export interface EditedNote extends NoteDetail {
  /** Of a draft: the published note that it is to replace. */
  noteId?: Id | null
}

interface OfDraft {
  draftId: Id
}

interface OfNote {
  noteId: Id
}

export type Created = { id?: Id | null } | null

/** Tells by their codes what the member may do, for example attach goods to a note. */
export const getSocialIdentityTagFunctions = (): Answer<{
  functionResources: { code: string }[] | null
} | null> => get('/SHOW/front/social_identity_tags/functions')

export const getNoteDetail = (id: Id): Answer<EditedNote | null> => get('/SHOW/front/notes/{id}', { id })

export const getDraftDetail = (id: Id): Answer<EditedNote | null> => get('/SHOW/front/drafts/{id}', { id })

export const postCreateNote = (note: NewNote): Answer<Created> =>
  post('/SHOW/front/notes', note, undefined, { ignoreNetworkError: true })

export const postCreateNoteByDraft = (note: NewNote & OfDraft): Answer<Created> =>
  post('/SHOW/front/notes/by_draft', note, undefined, { ignoreNetworkError: true })

export const putEditNote = (noteId: Id, note: NewNote): Answer =>
  put('/SHOW/front/notes/{noteId}', note, { noteId })

export const putEditNoteByDraft = (noteId: Id, note: NewNote & OfDraft): Answer =>
  put('/SHOW/front/notes/{noteId}/by_draft', note, { noteId })

export const postAddDraft = (draft: NoteBody): Answer<Created> =>
  post('/SHOW/front/drafts', draft, undefined, { ignoreNetworkError: true })

export const postAddDraftByNote = (draft: NoteBody & OfNote): Answer<Created> =>
  post('/SHOW/front/drafts/by_note', draft)

export const putEditDraft = (id: Id, draft: NoteBody): Answer => put('/SHOW/front/drafts/{id}', draft, { id })

export const getMemberDraftList = (query: PageQuery): Answer<PagedResult<PostedNote>> =>
  get('/SHOW/front/drafts/mine', query)

export const deleteDraft = (id: Id): Answer => del('/SHOW/front/drafts/{id}', { id })

export const getNoteGoods = (id: Id): Answer<NoteGoods[]> => getList('/SHOW/public/notes/{id}/goods', { id })

export const getDraftGoods = (id: Id): Answer<NoteGoods[]> => getList('/SHOW/front/drafts/{id}/goods', { id })

/** These are all of the note's goods from now on. */
export const putShareGoodByNote = (noteId: Id, goods: { goodsIds: Id[] }): Answer =>
  put('/SHOW/front/notes/{noteId}/goods', goods, { noteId })

export const putShareGoodByDraft = (draftId: Id, goods: { goodsIds: Id[] }): Answer =>
  put('/SHOW/front/drafts/{draftId}/goods', goods, { draftId })
