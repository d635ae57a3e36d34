import { days, isRunning, type Moment, type Period, phaseOf } from '../../clock'
import { levelOf } from '../../member/memberCardLevel'
import type { Member } from '../../member/members'
import { sum } from '../../money'

export interface Ticket {
  id: number
  /** Without it, it is its round's only ticket. */
  name?: string
  price: number
  /** Shown struck through. */
  listPrice?: number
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
  /** Without it, the poster shows the picture. */
  poster?: string
  canShare?: boolean
  place?: string
  phone?: string
  /** Markup. */
  introduction?: string
  levelIds?: number[]
  needsReview?: boolean
  /** Without it, a refund has to be applied for. */
  refundsAtOnce?: boolean
  /** What the registration asks besides name and mobile. */
  form?: { type: 'INPUT' | 'TEXTAREA' | 'RADIO' | 'CHECKBOX'; title: string; list?: string[] }[]
  rewards?: { name: string; description: string; isPoints?: boolean }[]
  guideMemberId?: number
  initiatorId?: number
}

export const ticketsOf = ({ rounds }: Activity) => rounds.flatMap(({ tickets }) => tickets)

/** In the rounds that are on sale. */
export const placesLeftOf = ({ rounds }: Activity) =>
  sum(
    rounds.filter(({ sale }) => isRunning(sale)).flatMap(({ tickets }) => tickets.map(({ stock }) => stock)),
  )

/** A moment of each day on which it takes place. */
export const daysOf = (activity: Activity): Moment[] =>
  (activity.rounds.length ? activity.rounds : [activity]).flatMap(({ startsAt, endsAt }) =>
    Array.from({ length: Math.ceil((endsAt - startsAt) / days(1)) }, (_, day) => startsAt + days(day)),
  )

export const isOpenTo = ({ levelIds }: Activity, member: Member) =>
  levelIds?.includes(levelOf(member).id) ?? true

export const activityStatusOf = (activity: Activity) =>
  ({ coming: 'NOT_STARTED', running: 'STARTED', over: 'COMPLETE' } as const)[phaseOf(activity)]

export function registrationStatusOf({ rounds }: Activity) {
  if (!rounds.length) return 'NULL'
  if (rounds.some(({ sale }) => isRunning(sale))) return 'STARTED'
  return rounds.some(({ sale }) => phaseOf(sale) === 'coming') ? 'NOT_STARTED' : 'COMPLETE'
}
