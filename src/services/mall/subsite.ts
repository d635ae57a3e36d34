import type { Subsite } from '@/store/slices/subsite'

import { type Answer, type CallOptions, get, getList, type Id } from '../client'

interface City {
  id: number
  name: string
}

/** A city with the malls in it that are open to the public. */
export interface AvailableCity extends City {
  subsiteIds?: number[] | null
}

export interface CityWithSubsites extends City {
  /** The initial of its name. */
  capitalize?: string | null
  subsites: Subsite[]
}

export const getSubsites = ({ subsiteFormatType = '' } = {}, options?: CallOptions): Answer<Subsite[]> =>
  getList(`/api/subsites?subsiteFormatType=${encodeURIComponent(subsiteFormatType)}`, undefined, options)

export const getCitiesList = (): Answer<AvailableCity[]> => getList('/api/SHOW/front/cities/available')

export const getCitySubSites = (): Answer<CityWithSubsites[]> => getList('/WEB-API/front/city_subsites/v2')

export const getBusinessMallConfig = (subsiteId: Id): Answer =>
  get('/BUSINESS-MALL/front/business_mall_config', { subsiteId })
