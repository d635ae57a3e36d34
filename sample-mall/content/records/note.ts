import type { Moment } from '../../clock'

export interface NotePicture {
  url: string
  width: number
  height: number
}

export interface Note {
  id: number
  authorId: number
  subsiteId: number
  title: string
  text?: string
  /** The first is its cover. A video note has only that one. */
  pictures: NotePicture[]
  video?: { url: string; seconds: number }
  topicIds: number[]
  merchantId?: number
  productIds: number[]
  status: 'published' | 'underReview' | 'rejected' | 'draft'
  createdAt: Moment
  /** From readers who are no members of the sample mall. */
  otherLikes: number
}
