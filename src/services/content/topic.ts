import type { ContentTopicType } from '@/common/enums/content'

import { type Answer, get, type Id, type PagedResult, type PageQuery } from '../client'
import type { ListedNote, NoteContentType } from './note'

export interface Topic {
  id: Id
  name: string
}

export interface TopicQuery extends PageQuery {
  topicName: string
  plateId?: Id
}

export interface TopicNoteQuery extends PageQuery {
  topicId: Id
  type: ContentTopicType
}

/** A contest for the best note on a topic. */
interface TopicActivity {
  id: Id
  topicId: Id
}

export interface RankedNote {
  noteId: Id
  contentType: NoteContentType
  noteRank: number
}

export const getContentTopics = (query: TopicQuery): Answer<PagedResult<Topic>> =>
  get('/SHOW/public/topics', query)

export const getContentTopicDetail = (id: Id): Answer<Topic> => get('/SHOW/public/topics/{id}', { id })

export const getContentTopicNotes = (query: TopicNoteQuery): Answer<PagedResult<ListedNote>> =>
  get('/SHOW/public/topics/{topicId}/notes', query)

export const getTopicList = (query: PageQuery): Answer<PagedResult<TopicActivity>> =>
  get('/SHOW/public/topic_activities', query)

export const getTopicDetail = ({ id, topicId }: TopicActivity): Answer<TopicActivity> =>
  get('/SHOW/public/topic_activities/{id}', { id, topicId })

/** The ranks of the member's own notes. */
export const getRanking = (query: TopicActivity & { memberId?: Id }): Answer<RankedNote[]> =>
  get('/SHOW/public/topic_activities/{id}/ranking/mine', query)

export const getRankingList = (query: TopicActivity & PageQuery): Answer<PagedResult<RankedNote>> =>
  get('/SHOW/public/topic_activities/{id}/ranking', query)
