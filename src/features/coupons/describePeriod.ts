import { dateFormat } from '@/common/pure/dates'

/** From when to when a coupon is good: "2025.05.01-2025.05.31". An end that is open is left out. */
export const describePeriod = (start?: string | null, end?: string | null) =>
  [start, end].flatMap((time) => (time ? dateFormat('YYYY.mm.dd', time) : [])).join('-')
