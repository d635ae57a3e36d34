import { type Answer, get, type Id } from '../client'

interface TimePeriod {
  startTime: string
  endTime: string
  freight?: number
  bookable: boolean
}

/** When a basket can be delivered in one of its modes. */
export interface DeliveryTime {
  dateTimePeriods?: { date: string; description?: string; timePeriods: TimePeriod[] }[]
  deliveryTimeDescription?: { deliveryStartDate?: string; deliveryEndDate?: string; description?: string }
}

/** `id` is that of the delivery mode; the ids of the goods are joined with ",". */
export const getDeliveryTime = (query: {
  id: Id
  merchantId?: Id
  subsiteId?: Id
  deliveryRuleId?: Id
  goodsIds: string
}): Answer<DeliveryTime> => get('/NUBRA-DELIVERY/front/delivery_time', query)
