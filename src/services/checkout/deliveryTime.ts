import { type Answer, get, type Id } from '../client'

export interface TimePeriod {
  startTime: string | null
  endTime: string | null
  freight?: number | null
  bookable?: boolean | null
}

/** When a basket can be delivered in one of its modes. */
export interface DeliveryTime {
  dateTimePeriods?:
    | { date: string | null; description?: string | null; timePeriods?: TimePeriod[] | null }[]
    | null
  /** For a mode in which no period is picked. */
  deliveryTimeDescription?: {
    deliveryStartDate?: string | null
    deliveryEndDate?: string | null
    description?: string | null
  } | null
}

/** `id` is that of the delivery mode; the ids of the goods are joined with ",". */
export const getDeliveryTime = (query: {
  id: Id
  merchantId?: Id
  subsiteId?: Id
  deliveryRuleId?: Id
  goodsIds: string
}): Answer<DeliveryTime | null> => get('/NUBRA-DELIVERY/front/delivery_time', query)
