import { type Answer, get, type Id, post } from '../client'

export interface OfflineOrderComment {
  /** `name` is the id of a dimension, `tags` are those of its options. */
  commentItems: { name: string; starScore: number; tags?: string[] }[]
  commentUser: { mobile: string; nickName: string }
  content: string
  /** The receipt's id. */
  objectId: Id
  pictures: { id: number; url: string }[]
  posReceipt: { orderNo: string; receiptNo: string }
  scene: 'POS_RECEIPT_ORDER'
  subsiteId: Id
}

export interface OfflineOrderCommentRecord {
  /** Without it, the receipt has no comment. */
  id?: number | null
  commentItems?: { name: string | null; starScore: number | null }[] | null
  posReceiptNo?: string | null
  /** Of the purchase. */
  createTime?: string | null
  content?: string | null
  pictures?: { id: number; url: string | null }[] | null
  subsiteVo?: { name?: string | null } | null
  businessReplyContent?: string | null
}

/** The comment on the till receipt of this id. */
export const getCommentsId = ({ id }: { id: Id }): Answer<OfflineOrderCommentRecord | null> =>
  get('/NUBRA-COMMENT/front/comments/{id}', { id })

export const postComments = (comment: OfflineOrderComment): Answer =>
  post('/NUBRA-COMMENT/front/comments', comment)
