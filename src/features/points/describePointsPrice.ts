import { formatPointAmount } from '@/common/pure/prices'

/** "200积分", or "200积分+9.9元" where money is due as well. */
export const describePointsPrice = (points?: number | string | null, cash?: number | string | null) =>
  `${formatPointAmount(points)}积分${Number(cash) ? `+${Number(cash)}元` : ''}`
