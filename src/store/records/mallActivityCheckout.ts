import type { MallActivityDetail } from './mallActivity'

type Id = number | string

/** A day on which an activity has rounds. Of tickets for the whole activity, it is the whole period. */
export interface TicketRoundDateInfo {
  startDate: string | null
  endDate?: string | null
  roundIds?: Id[] | null
}

export interface MallActivityTicket {
  id: Id
  /** A round whose tickets have no names is sold as one ticket. */
  name?: string | null
  availableStock?: number | null
}

export interface MallActivityRound {
  id: Id
  startDate?: string | null
  /** Texts that begin with "HH:MM". */
  startTime?: string | null
  endTime?: string | null
  startSalesTime?: string | null
  endSalesTime?: string | null
  availableStock?: number | null
  tickets?: MallActivityTicket[] | null
  /** Tickets for each member, and how many of them this one may still buy. */
  purchaseLimitQuantity?: number | null
  canPurchaseQuantity?: number | null
}

/** Decimal texts, as the back end has worked them out for one quantity. */
export interface MallActivityTicketPrice {
  totalPointAmount?: string | null
  totalSalesAmount?: string | null
  marketTotalPointAmount?: string | null
  marketTotalSalesAmount?: string | null
  pointUnitPrice?: string | null
  salesUnitPrice?: string | null
}

export interface TicketCheckoutInfo {
  round: MallActivityRound
  ticket: MallActivityTicket
  quantity: number
  price: MallActivityTicketPrice
}

/** What a member has chosen, on its way to the registration page. */
export interface MallActivityCheckout {
  activity: MallActivityDetail
  checkoutInfo: TicketCheckoutInfo
}
