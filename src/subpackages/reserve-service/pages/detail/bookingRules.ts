import { dateFormat, mallNow, parseDate } from '@/common/pure/dates'
import type {
  NewServiceBooking,
  ReserveServiceActivity,
  ServicePlace,
} from '@/services/reservations/serviceReservation'

/** A service ends when the desk closes on its last day. */
export const hasEnded = ({ endTime, dayEndTime }: ReserveServiceActivity, now = mallNow()) =>
  parseDate(`${dateFormat('YYYY-mm-dd', endTime)} ${dayEndTime || '23:59:59'}`) < now

/** The last day that can be booked. The first is today. */
export function getLastBookableDay(activity?: ReserveServiceActivity, now = mallNow()) {
  const limit = new Date(now)
  limit.setDate(now.getDate() + (activity?.timeLimit || 1) - 1)
  const lastDay = parseDate(activity?.endTime)
  return lastDay < limit ? lastDay : limit
}

export interface Entries {
  name: string
  mobile: string
  joinDate?: Date
  argumentChecked: boolean
}

export const areComplete = ({ name, mobile, joinDate, argumentChecked }: Entries) =>
  name.length > 0 && mobile.length > 10 && joinDate !== undefined && argumentChecked

export interface Booking extends Entries {
  activityId: string
  activity: ReserveServiceActivity
  place: ServicePlace
  /** What the form was filled with. It is masked, so it is never sent back. */
  profile?: { realName?: string | null; mobile?: string | null }
}

export const writeOrder = ({
  activityId,
  activity,
  place,
  profile,
  name,
  mobile,
  joinDate,
}: Booking): NewServiceBooking => ({
  activityId,
  payableAmount: activity.salePrice,
  totalAmount: activity.salePrice,
  pointAmount: activity.point,
  totalPoint: activity.point,
  joinDate: dateFormat('YYYY-mm-dd', joinDate),
  quantity: 1,
  servicePlace: {
    name: place.name ?? '',
    phone: place.phone ?? '',
    address: place.address ?? '',
    id: place.id,
  },
  ...(name !== profile?.realName && { name }),
  ...(mobile !== profile?.mobile && { mobile }),
})
