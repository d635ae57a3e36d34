import type { Moment } from '../../clock'
import { memberIds } from '../../member/memberIds'

/** The ids of the members who earn commission on what they share. */
export const distributors = new Set<number>([memberIds.creator])

export interface Share {
  distributorId: number
  /** The distributor has shared, or somebody has opened what they shared. */
  type: 'SHARE' | 'HIT'
  goodsId?: number
  at: Moment
}

export const shares: Share[] = []
