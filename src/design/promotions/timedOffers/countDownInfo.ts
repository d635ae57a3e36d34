import { parseDate } from '@/common/pure/dates'
import { calcRemainingTime } from '@/common/pure/durations'
import { useDeadline } from '@/components/hooks/useDeadline'

export interface OfferPeriod {
  startTime?: string | null
  endTime?: string | null
}

/** What a kind of offer calls itself and its phases. */
export interface OfferWords {
  tag: string
  /** Stands before "开始" or "结束" on the banner. */
  banner: string
  beforeStart: string
  beforeEnd: string
}

const momentOf = (time?: string | null) => parseDate(time).getTime()

/** One offer that cannot be timed fails the load of all. */
export function checkTimes<Offer extends OfferPeriod>(offers: Offer[] | null | undefined) {
  if (offers?.some(({ startTime, endTime }) => Number.isNaN(momentOf(startTime) + momentOf(endTime))))
    throw new Error('An offer came without its start or its end')
  return offers ?? []
}

/** The whole seconds left, in milliseconds: 0 in the last second and at the moment itself, below 0 after it. */
const useTimeLeft = (time?: string | null) => useDeadline(momentOf(time) + 1) - 1000

/** Counts down to the start, and from then on to the end, where it stays. */
export function useCountDownInfo({ startTime, endTime }: OfferPeriod, words: OfferWords) {
  const toStart = useTimeLeft(startTime)
  const toEnd = useTimeLeft(endTime)
  return toStart >= 0
    ? { prefix: words.beforeStart, suffix: '开始', ...calcRemainingTime(toStart) }
    : { prefix: words.beforeEnd, suffix: '结束', ...calcRemainingTime(toEnd) }
}
