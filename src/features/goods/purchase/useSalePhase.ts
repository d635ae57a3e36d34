import { mallMoment } from '@/common/pure/dates'
import { useDeadline } from '@/components/hooks/useDeadline'
import type { SaleTime } from '@/store/records/goods'

/** "start": the sale is still to begin. "end": it runs until a set time. "none": it has no time, or is over. */
export type SalePhase = 'start' | 'end' | 'none'

/** Only the change of phase matters here, not the seconds on the way. */
const DAY = 24 * 60 * 60 * 1000

export function useSalePhase(saleTime?: SaleTime | null): SalePhase {
  const untilStart = useDeadline(mallMoment(saleTime?.salesStartTime), undefined, DAY)
  const untilEnd = useDeadline(mallMoment(saleTime?.salesEndTime), undefined, DAY)
  if (untilStart > 0) return 'start'
  return untilEnd > 0 ? 'end' : 'none'
}
