import type { ReserveServiceOrderStatus } from '@/common/enums/reservation'
import { VirtualProductTypeEnum } from '@/common/enums/virtualProduct'

import { type Answer, get, type Id, type PagedResult, type PageQuery, post, put } from '../client'

export interface ReservationOrderQuery extends PageQuery {
  status?: ReserveServiceOrderStatus
  entry?: string
}

export const getServiceReservedActivities = (query: object): Answer =>
  get('/COUPON/front/service_reserved_activities', query)

export const getServiceReservedActivityById = (id: Id): Answer =>
  get('/COUPON/front/service_reserved_activities/{id}', { id }, { usePublicWhenLogout: true })

export const getServiceReservedActivitiesSubsites = (id: Id): Answer<{ id: number }[]> =>
  get('/COUPON/front/service_reserved_activities/{id}/subsites', { id })

export const getServePlacesById = (id: Id): Answer<unknown[]> =>
  get('/COUPON/public/service_reserved_activities/{id}/service_places', { id })

export const postServiceReservedActivityOrders = (
  order: object,
): Answer<{ orderAmount: number; toPayParam: unknown }> =>
  post('/COUPON/front/service_reserved_activity_orders', order)

export const getServiceReservedActivityOrders = (
  query: ReservationOrderQuery,
): Answer<PagedResult<unknown>> =>
  get('/COUPON/front/service_reserved_activity_orders/mine', {
    ...query,
    type: VirtualProductTypeEnum.ServiceReservedActivity,
  })

/** The code that the staff scans when the service begins. */
export const postServiceReservedActivityOrderQRCode = (id: Id): Answer<{ qrCode: string }> =>
  post('/COUPON/front/service_reserved_activity_orders/{id}/qr_code', undefined, { id })

export const putServiceReservedActivityOrdersCancel = (id: Id): Answer =>
  put('/COUPON/front/service_reserved_activity_orders/{id}/cancel', undefined, { id })
