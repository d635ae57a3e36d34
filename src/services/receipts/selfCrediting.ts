import type { PictureType } from '@/common/enums/picture'
import type { SelfCreditingReviewStatus } from '@/common/enums/receipt'

import { type Answer, get, type Id, type PagedResult, type PageQuery, post, put } from '../client'

export interface ReceiptPhoto {
  locationId: PictureType
  /** A data URL. */
  pic: string
}

export interface SelfCreditingSettings {
  scanEnabled?: boolean | null
  photoEnabled?: boolean | null
  /** Rich text. */
  rule?: string | null
}

export interface ScanCreditResult {
  /** Absent when nothing was credited; `message` then says why. */
  point?: number | null
  message?: string | null
}

export interface PhotoCreditingRecord {
  id: number
  status: SelfCreditingReviewStatus | null
  point?: number | null
  createTime?: string | null
  /** The reviewer's words. */
  reason?: string | null
  image?: { imgUrl?: string | null } | null
}

export const getSelfCrediting = (): Answer<SelfCreditingSettings | null> =>
  get('/MEMBER-BENEFITS/front/self_crediting')

/** Credits the points of a till receipt whose code was scanned. */
export const putQrCode = (billFileName: string): Answer<ScanCreditResult | null> =>
  put('/MEMBER-BENEFITS/front/self_crediting', { billFileName }, undefined, { ignoreNetworkError: true })

export const getPhotoCrediting = (query: PageQuery): Answer<PagedResult<PhotoCreditingRecord>> =>
  get('/MEMBER-BENEFITS/front/photo_crediting', query)

export const postPhotoCrediting = (picId: Id): Answer =>
  post('/MEMBER-BENEFITS/front/photo_crediting', { picId })

export const putPhotoCrediting = (id: Id, picId: Id): Answer =>
  put('/MEMBER-BENEFITS/front/photo_crediting/{id}', { picId }, { id })

export const postPhotoCreditingV2 = (photo: ReceiptPhoto): Answer =>
  post('/MEMBER-BENEFITS/front/photo_crediting/v2', photo, undefined, { ignoreNetworkError: true })

export const putPhotoCreditingV2 = (id: Id, photo: ReceiptPhoto): Answer =>
  put('/MEMBER-BENEFITS/front/photo_crediting/v2/{id}', photo, { id }, { ignoreNetworkError: true })
