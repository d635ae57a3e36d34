import type { PointDeductionInfo } from '@/store/records/checkout'

/** The points that a typed text comes to, with a `notice` where a limit has taken its place. */
export function limitPoints(text: string, info: PointDeductionInfo): { points: number; notice?: string } {
  if (text === '' || text === '0') return { points: 0 }
  const points = Number(text)
  const least = info.totalMinUsePoint ?? 0
  const most = info.totalMaxUsePoint ?? Infinity
  if (points > most) return { points: most, notice: '当前积分超过最大积分抵扣' }
  return points < least ? { points: least, notice: '当前积分小于最小积分可用' } : { points }
}
