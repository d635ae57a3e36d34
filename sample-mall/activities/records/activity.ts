import { isRunning, type Period, phaseOf } from '../../clock'
import { sum } from '../../money'

export interface Ticket {
  id: number
  /** Without it, it is its round's only ticket. */
  name?: string
  price: number
  points: number
  stock: number
}

export interface Round extends Period {
  id: number
  sale: Period
  tickets: Ticket[]
  /** Tickets for each member. */
  limit?: number
}

/** Something that takes place in a mall. */
export interface Activity extends Period {
  id: number
  name: string
  type: 'SIGN_UP' | 'EXHIBITION' | 'NOTIFICATION'
  /** Of "ACTIVITY", one round stands for the whole time. */
  ticketType: 'ROUND' | 'ACTIVITY'
  subsiteId: number
  tagIds: number[]
  /** An announcement has none. */
  rounds: Round[]
  picture?: string
  place?: string
  phone?: string
  /** Markup. */
  introduction?: string
  levelIds?: number[]
  needsReview?: boolean
  guideId?: number
  initiatorId?: number
}

export const ticketsOf = ({ rounds }: Activity) => rounds.flatMap(({ tickets }) => tickets)

export const placesLeftOf = (activity: Activity) => sum(ticketsOf(activity).map(({ stock }) => stock))

export const activityStatusOf = (activity: Activity) =>
  ({ coming: 'NOT_STARTED', running: 'STARTED', over: 'COMPLETE' } as const)[phaseOf(activity)]

export function registrationStatusOf({ rounds }: Activity) {
  if (!rounds.length) return 'NULL'
  if (rounds.some(({ sale }) => isRunning(sale))) return 'STARTED'
  return rounds.some(({ sale }) => phaseOf(sale) === 'coming') ? 'NOT_STARTED' : 'COMPLETE'
}
