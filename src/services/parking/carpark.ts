import type { CarparkCheckoutType } from '@/common/enums/parking'

import { type Answer, get, type Id, type PagedResult, type PageQuery, post } from '../client'

export enum CouponSelectStatus {
  /** The back end picks the coupons. */
  System = 'SYSTEM',
  Manual = 'MANUAL',
}

interface CarparkModule {
  moduleType: string
  visible: boolean
}

/** The parking page of a mall, as its operator set it up. */
export interface Carpark {
  checkoutType?: CarparkCheckoutType
  moduleConfigs?: (CarparkModule & { sequence: number | string })[]
  pageContentConfigs?: CarparkModule[]
}

export interface CarparkSubsite {
  id: Id
  /** The operator's own pages for paying and for finding a car. */
  paymentUrl?: string
  seekCarUrl?: string
}

export interface CarNumber {
  id?: Id
  carNumber: string
}

/** How many plates the member may bind and unbind. */
export interface CarparkBenefits {
  maxBindQuantity?: number
  isDefaultMaxBindQuantity?: boolean
  maxUnbindQuantity?: number
  limitUnbind?: boolean
}

export interface CarparkCheckoutRequest {
  carNumber: string
  usePointDiscount: boolean
  couponSelectStatus?: CouponSelectStatus
  subsiteCarparkSystemId?: Id
  selectedCouponList?: unknown[]
}

export interface CarparkCheckout {
  subsiteCarparkSystemId: Id
  carNumberCanBind: boolean
  carparkCouponList?: unknown[]
  payableAmount: string
}

export interface NewCarparkOrder {
  carNumber: string
  carNumberBind: boolean
  payableAmount: string
  selectedCouponList?: unknown[]
  usePointDiscount: boolean
  subsiteCarparkSystemId: Id
}

export interface CreatedCarparkOrder {
  orderId: Id
  /** The fee has changed since: price it again before paying. */
  needUpdateCheckout?: boolean
  toPayParam?: unknown
}

export interface CarparkOrder {
  id: Id
  carNumber: string
  carparkName: string
  entryTime: string
  paidTime?: string
  parkingTimeSec: number
  payAmount: number
  latestLeavingTime?: string
}

export interface CarparkOrderQuery extends PageQuery {
  entry?: 'PLATFORM'
  excludeInvoicedOrder?: boolean
  field?: 'paidTime'
  order?: 'DESCEND'
}

export const getCarparkSubsites = (): Answer<CarparkSubsite[]> => get('/CARPARK/public/carparks/subsites')

export async function getCarParksSubsiteById(subsiteId: Id): Answer<Carpark | null> {
  const response = await get(
    '/CARPARK/front/carparks/subsite/{subsiteId}',
    { subsiteId, carouselChannel: 'NEW_FRONT_CLIENT' },
    { usePublicWhenLogout: true },
  )
  const carpark: Carpark | null = response.data
  const moduleConfigs = [...(carpark?.moduleConfigs ?? [])].sort(
    (one, other) => Number(one.sequence) - Number(other.sequence),
  )
  return { ...response, data: carpark && { ...carpark, moduleConfigs } }
}

export const getParkingSpaceFreeNums = (): Answer<{ subsiteCarparkName: string; freeSpaceNum: number }[]> =>
  get('/CARPARK/public/carparks/parking_space_nums')

export const getCarLocationInfo = (query: {
  carNumber: string
}): Answer<{ carImage: string; floorName: string; spaceNo: string }> =>
  get('/CARPARK/public/carparks/car_location_info', query)

export const getCarNumbersById = (): Answer<CarNumber[] | null> => get('/CARPARK/front/car_numbers')

export const postCarNumbers = (carNumber: string): Answer => post('/CARPARK/front/car_numbers', { carNumber })

export const postDeleteCarNumberById = (id: Id): Answer =>
  post('/CARPARK/front/car_numbers/delete_carnumber/{id}', undefined, { id })

/** For the plates that were bound without a record of their own. */
export const postDeleteCarNumberByNumber = (carNumber: string): Answer =>
  post('/CARPARK/front/car_numbers/delete_carnumber', undefined, { carNumber })

export const getCarparkBenefits = (): Answer<CarparkBenefits> =>
  get('/MEMBER-BENEFITS/front/member_benefits/carpark_benefits')

export const getCarparkCoupons = (): Answer<unknown[]> => get('/CARPARK/front/carpark_orders/carpark_coupons')

export const postFrontCarparkCheckouts = ({
  couponSelectStatus = CouponSelectStatus.Manual,
  ...checkout
}: CarparkCheckoutRequest): Answer<CarparkCheckout> =>
  post('/CARPARK/front/carpark_checkouts', { ...checkout, couponSelectStatus })

export const postFrontCarparkOrders = (order: NewCarparkOrder): Answer<CreatedCarparkOrder> =>
  post('/CARPARK/front/carpark_orders', order)

export const getFrontCarparkOrders = (query: CarparkOrderQuery): Answer<PagedResult<CarparkOrder>> =>
  get('/CARPARK/front/carpark_orders', query)

export const getFrontCarparkOrder = (id: Id): Answer<CarparkOrder> =>
  get('/CARPARK/front/carpark_orders/{id}', { id })

/** 18 is this app among the ways to pay. */
export const getFrontPaymentUrl = (query: object): Answer =>
  get('/CARPARK/front/payments/18/payment_url', query)
