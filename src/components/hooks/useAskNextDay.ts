import { useMemo } from 'react'

import { mallMoment } from '@/common/pure/dates'
import { mallDay } from '@/session/newDay'

import { useAskWhenDue } from './useAskWhenDue'

const HALF_A_MINUTE = 30 * 1000
const ONE_DAY = 24 * 60 * 60 * 1000

/**
 * When the next day begins in the mall. The phone's clock may be fast by seconds, so for a while after its midnight that
 * is still the moment, and the mall is asked again.
 */
const getNextDay = () => mallMoment(mallDay(Date.now() - HALF_A_MINUTE + ONE_DAY))

/**
 * Whoever has used up what there is each day may wait for the next one: then it asks again. `usedUp` are the data that
 * say so.
 *
 *     useAskNextDay(chances.data?.availableTimes === 0 && chances.data, chances.reload)
 */
export function useAskNextDay(usedUp: object | false | null | undefined, ask: () => unknown) {
  const nextDay = useMemo(() => usedUp && getNextDay(), [usedUp])
  useAskWhenDue([nextDay], ask)
}
