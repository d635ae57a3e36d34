import { mallMoment } from '@/common/pure/dates'
import { calcRemainingTime } from '@/common/pure/durations'
import { useDeadline } from '@/components/hooks/useDeadline'
import { captureException } from '@/services/errorReporter'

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

/** An offer that cannot be timed is left out and reported. */
export const withTimes = <Offer extends OfferPeriod>(offers: Offer[]) =>
  offers.filter((offer) => {
    const isTimed = !Number.isNaN(mallMoment(offer.startTime) + mallMoment(offer.endTime))
    if (!isTimed) captureException({ leftOut: 'an offer without its start or its end', offer })
    return isTimed
  })

/** The whole seconds left, in milliseconds: 0 in the last second and at the moment itself, below 0 after it. */
const useTimeLeft = (time?: string | null) => useDeadline(mallMoment(time) + 1) - 1000

/** Counts down to the start, and from then on to the end, where it stays. */
export function useCountDownInfo({ startTime, endTime }: OfferPeriod, words: OfferWords) {
  const toStart = useTimeLeft(startTime)
  const toEnd = useTimeLeft(endTime)
  return toStart >= 0
    ? { prefix: words.beforeStart, suffix: '开始', ...calcRemainingTime(toStart) }
    : { prefix: words.beforeEnd, suffix: '结束', ...calcRemainingTime(toEnd) }
}
