import type { Moment } from '../../clock'

export interface NotePicture {
  /** Of its upload. */
  id?: number
  url: string
  width: number
  height: number
}

export interface NotePlace {
  name: string
  address?: string
  districtAdCode?: string
  latitude?: number
  longitude?: number
}

export interface Note {
  id: number
  authorId: number
  subsiteId: number
  title: string
  text?: string
  /** The first is its cover. A video note has only that one. */
  pictures: NotePicture[]
  video?: { id?: number; url: string; seconds: number }
  topicIds: number[]
  plateId?: number
  place?: NotePlace
  merchantId?: number
  productIds: number[]
  status: 'published' | 'underReview' | 'rejected' | 'draft'
  createdAt: Moment
  editedAt?: Moment
  /** From readers who are no members of the sample mall. */
  otherLikes: number
}
