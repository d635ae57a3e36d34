import { dayText, minutes, type Moment } from '../../clock'

/** What the applications for goods, coupons and tickets share. */
export interface Application {
  id: number
  reason?: string
  remark?: string
  pictures: string[]
  appliedAt: Moment
  passedAt?: Moment
  endedAt?: Moment
  /** When the merchant acts next. Without it, the application stays as it is. */
  nextStepAt?: Moment
}

export const nextStep = (after: Moment = Date.now()) => after + minutes(0.5)

export const applicationNumberOf = ({ id, appliedAt }: Application) =>
  `S${dayText(appliedAt).replaceAll('-', '')}${String(id).padStart(6, '0')}`
