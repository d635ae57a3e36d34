import type { Region } from '@/store/slices/consignee'

import { type Answer, getList, type Id } from '../client'

/** A region that a picker may open. */
export interface ParentRegion extends Region {
  hasChild: boolean
}

export const getRegions = (): Answer<ParentRegion[]> => getList('/api/regions')

/** The regions inside another; those at the top are inside region 0. */
export const getRegionsById = (id: Id): Answer<ParentRegion[]> =>
  getList('/WEB-API/public/regions/{id}/children', { id })
