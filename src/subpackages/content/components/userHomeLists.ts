import { ScrollVideoNotesSceneType as Scene } from '@/common/enums/content'
import type { Answer, Id, PagedResult, PageQuery } from '@/services/client'
import { getContentUserCollected, getContentUserNotes } from '@/services/content/contentUser'
import {
  getCollectedNoteList,
  getLikedNoteList,
  getMemberNoteList,
  type PostedNote,
} from '@/services/content/note'

export type UserHomeScene = Exclude<Scene, Scene.Recommend | Scene.MerchantNotes>

/** The lists of a member's home. The video feed goes on through the one from which it was opened. */
export const userHomeLists: Record<
  UserHomeScene,
  (memberId: Id, paging: PageQuery) => Answer<PagedResult<PostedNote>>
> = {
  [Scene.UserHomeMineNotes]: (_, paging) => getMemberNoteList(paging),
  [Scene.UserHomeMineCollects]: (_, paging) => getCollectedNoteList(paging),
  [Scene.UserHomeMineLiked]: (_, paging) => getLikedNoteList(paging),
  [Scene.UserHomeNotes]: getContentUserNotes,
  [Scene.UserHomeCollects]: getContentUserCollected,
}

export const isUserHomeScene = (scene?: Scene): scene is UserHomeScene => !!scene && scene in userHomeLists
