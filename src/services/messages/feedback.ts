import type { FeedbackStatus } from '@/common/enums/feedback'

import { type Answer, get, type Id, type PagedResult, type PageQuery, post } from '../client'

interface Named {
  id: Id
  name: string
}

export interface Feedback {
  id: Id
  type: string
  content: string
  status: FeedbackStatus
  createTime: string
  pictures?: string[]
  /** The mall's reply. */
  remark?: string
  lastModifyTime?: string
}

export interface NewFeedback {
  /** Both types go by their names. */
  type: string
  typeInfo: string
  content: string
  pictures: string[]
}

/** The types of the current mall. */
export const getFeedBackTypes = (): Answer<Named[]> =>
  get('/WEB-API/public/feedback/types/findType/bySubsiteId')

export const getFeedBackTypeInfos = (typeId: Id): Answer<Named[]> =>
  get('/WEB-API/public/feedback/types/typeInfo/{typeId}', { typeId })

export const getFeedBacks = (query: PageQuery): Answer<PagedResult<Feedback>> =>
  get('/WEB-API/front/feed_backs', query)

export const getFeedBackDetail = (id: Id): Answer<Feedback> => get('/WEB-API/front/feed_backs/{id}', { id })

/** The answer is what a notice about the reply can be asked for. */
export const postFeedbacks = (feedback: NewFeedback): Answer<Id> =>
  post('/WEB-API/front/feed_backs', feedback)
