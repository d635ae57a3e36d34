import type { Moment } from '../../clock'
import { advanceAfterSale, afterSales } from './afterSales'
import type { Application } from './application'
import {
  advanceAudited,
  advanceCouponAfterSale,
  couponAfterSales,
  ticketAfterSales,
} from './auditedAfterSales'

function catchUp<Kind extends Application>(
  applications: Kind[],
  advance: (application: Kind, at: Moment) => void,
) {
  for (const each of applications) {
    while (each.nextStepAt && each.nextStepAt <= Date.now()) advance(each, each.nextStepAt)
  }
}

/** The mall has no timers: before it answers a call, the merchants do what has fallen due. */
export function advanceApplications() {
  catchUp(afterSales, advanceAfterSale)
  catchUp(couponAfterSales, advanceCouponAfterSale)
  catchUp(ticketAfterSales, advanceAudited)
}
