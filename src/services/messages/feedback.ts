import type { FeedbackStatus } from '@/common/enums/feedback'

import {
  type Answer,
  get,
  getList,
  getRecord,
  type Id,
  type PagedResult,
  type PageQuery,
  post,
} from '../client'

export interface FeedbackTypeEntry {
  id: Id
  name: string | null
}

export interface FeedbackRecord {
  id: Id
  type?: string | null
  content: string | null
  status: FeedbackStatus | null
  createTime: string | null
  pictures?: string[] | null
  /** The mall's reply. */
  remark?: string | null
  lastModifyTime?: string | null
}

export interface NewFeedback {
  /** Both types go by their names. */
  type: string
  typeInfo: string
  content: string
  pictures: { id: Id; url: string }[]
}

/** The types of the current mall. */
export const getFeedBackTypes = (): Answer<FeedbackTypeEntry[]> =>
  getList('/WEB-API/public/feedback/types/findType/bySubsiteId')

export const getFeedBackTypeInfos = (typeId: Id): Answer<FeedbackTypeEntry[]> =>
  getList('/WEB-API/public/feedback/types/typeInfo/{typeId}', { typeId })

export const getFeedBacks = (query: PageQuery): Answer<PagedResult<FeedbackRecord>> =>
  get('/WEB-API/front/feed_backs', query)

export const getFeedBackDetail = (id: Id): Answer<FeedbackRecord> =>
  getRecord('/WEB-API/front/feed_backs/{id}', { id })

/** The answer is what a notice about the reply can be asked for. */
export const postFeedbacks = (feedback: NewFeedback): Answer<Id> =>
  post('/WEB-API/front/feed_backs', feedback)
