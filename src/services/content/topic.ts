import type { ContentTopicType } from '@/common/enums/content'
import { MemberError } from '@/platform/MemberError'

import { type Answer, get, getList, getRecord, type Id, type PagedResult, type PageQuery } from '../client'
import type { Plate } from '../member/plate'
import type { NoteContentType, PostedNote } from './note'

export interface Topic {
  id: Id
  name: string | null
  resourceUrl?: string | null
  plates?: Plate[] | null
}

export interface TopicNote extends PostedNote {
  /** The author, as analytics is told of one. */
  authorMemberInfo?: { memberId?: Id | null; nickName?: string | null } | null
}

export interface TopicQuery extends PageQuery {
  topicName: string
  plateId?: Id
}

export interface TopicNoteQuery extends PageQuery {
  topicId: Id
  type: ContentTopicType
}

interface OfActivity {
  id: Id
  topicId: Id
}

/** A contest for the best note on a topic. */
export interface TopicActivity extends OfActivity {
  topicName?: string | null
  joinMemberNum?: number | null
  isJoin?: boolean | null
  resourceUrl?: string | null
  /** "COMPLETE" once it has ended. */
  executeStatus?: string | null
}

export interface TopicRankingNote {
  noteId: Id
  contentType: NoteContentType
  noteRank?: number | null
  title?: string | null
  viewsNum?: number | null
  /** The likes, as the back end spells them. */
  lickedNum?: number | null
  commentNum?: number | null
  forwardNum?: number | null
  avatar?: string | null
}

export const getContentTopics = (query: TopicQuery): Answer<PagedResult<Topic>> =>
  get('/SHOW/public/topics', query)

export async function getContentTopicDetail(id: Id): Answer<Topic> {
  const topic = await get('/SHOW/public/topics/{id}', { id })
  if (!topic.data) throw new MemberError('话题不存在')
  return topic
}

export const getContentTopicNotes = (query: TopicNoteQuery): Answer<PagedResult<TopicNote>> =>
  get('/SHOW/public/topics/{topicId}/notes', query)

export const getTopicList = (query: PageQuery): Answer<PagedResult<TopicActivity>> =>
  get('/SHOW/public/topic_activities', query)

export const getTopicDetail = ({ id, topicId }: OfActivity): Answer<TopicActivity> =>
  getRecord('/SHOW/public/topic_activities/{id}', { id, topicId })

/** The ranks of the member's own notes. */
export const getRanking = (query: OfActivity & { memberId?: Id }): Answer<TopicRankingNote[]> =>
  getList('/SHOW/public/topic_activities/{id}/ranking/mine', query)

export const getRankingList = (query: OfActivity & PageQuery): Answer<PagedResult<TopicRankingNote>> =>
  get('/SHOW/public/topic_activities/{id}/ranking', query)
