import type { ProductPricingType } from '@/common/enums/product'

import { type Answer, del, get, getRecord, type Id, type PagedResult, type PageQuery, post } from '../client'

/** 0 counts every review, 1 the bad, 2 the middling and 3 the good ones. */
export type ReviewType = 0 | 1 | 2 | 3

export interface ProductReview {
  id: Id
  /** An anonymous review has neither. */
  userName?: string | null
  userPic?: string | null
  /** 1 to 5 stars. */
  score?: number | null
  content?: string | null
  pics?: string[] | null
  time?: string | null
}

export interface ReviewCounts {
  total?: number | null
  good?: number | null
  normal?: number | null
  bad?: number | null
  hasPic?: number | null
}

/** A line of an order, with its review once there is one. */
export interface OrderItemToReview {
  id: Id
  productId: Id
  productName?: string | null
  productPicUrl?: string | null
  productType: ProductPricingType
  comment?: ProductReview | null
}

export interface NewReview {
  productId: Id
  /** The line of the order. */
  productToRemarkId: Id
  score: number
  content: string
  reviewPicIds: string[]
  /** The back end reads both, so they say the same. */
  anonymously: boolean
  isAnonymously: boolean
}

/** The back end reads the id from the query as well, here and where a review loses its praise. */
export const getCommentsNumberById = ({ id }: { id: Id }): Answer<ReviewCounts> =>
  getRecord('/api/products/{productId}/comments/count_information', { productId: id, id })

export const getProductsCommentsById = (
  query: PageQuery & { id: Id; type: ReviewType },
): Answer<PagedResult<ProductReview>> => get('/api/products/{id}/comments', query)

export const getOrdersCommentsById = (
  query: PageQuery & { id: Id },
): Answer<PagedResult<OrderItemToReview>> => get('/api/orders/{id}/comments', query)

export const PostComments = (review: NewReview): Answer => post('/api/comments', review)

export const postPraiseByCommentId = (praise: { comment_id: Id }): Answer =>
  post('/api/comments/{id}/praise', praise, { id: praise.comment_id })

export const deletePraiseByCommentId = ({ id }: { id: Id }): Answer =>
  del('/NUBRA-PRODUCT/front/reviews/{reviewId}/praise', { reviewId: id, id })
