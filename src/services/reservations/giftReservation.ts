import type { GiftOrderStatus } from '@/common/enums/gift'

import { type Answer, get, type Id, type PageQuery, post, put } from '../client'

export const getGiftRules = (): Answer => get('/NUBRA-PRODUCT/front/gift/rules')

/** What the member has reserved under a rule. */
export const getMemberGiftListByCurrentRule = (ruleId: Id): Answer<{ code: string }[]> =>
  get('/NUBRA-PRODUCT/front/gift/{ruleId}/products', { ruleId })

export const getGiftRulesByStatus = (query: PageQuery & { status: GiftOrderStatus }): Answer =>
  get('/NUBRA-PRODUCT/front/gift/orders/mine', query)

export const getGiftInfo = (gift: { ruleId: string; code: string }): Answer =>
  get('/NUBRA-PRODUCT/front/gift/info', gift)

export const postGiftOrder = (order: { giftList: unknown[] }): Answer =>
  post('/NUBRA-PRODUCT/front/gift/orders', order)

export const putCancelGiftOrder = (order: { giftQrCodeList: string[]; orderNo: string }): Answer =>
  put('/NUBRA-PRODUCT/front/gift/orders/cancel', order)
