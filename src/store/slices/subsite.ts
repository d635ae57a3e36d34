import type { IndoorMapProviderType, SubSiteStatus } from '@/common/enums/page'

import { defineSlice, saves } from '../slice'

/** One mall of the group. */
export interface Subsite {
  id: number
  subsiteName: string
  /** By which the tills know the mall. */
  code?: number | string | null
  province?: string
  city?: string
  district?: string
  address?: string
  servicePhone?: string
  /** The code by which members add the mall's customer service in WeChat. */
  servicePicUrl?: string | null
  businessTime?: string | null
  picUrl?: string | null
  /** Lists show the highest first. */
  sequence?: number
  /** 1 or absent: the app may choose this mall by itself. */
  autoPosition?: 0 | 1
  latitude?: number
  longitude?: number
  subsiteStatus?: SubSiteStatus
  wechatMchId?: string
  alipayMchId?: string
  indoorMapProvider?: IndoorMapProviderType
  /** The map's own page, where the provider has one. */
  mapUrl?: string
  mapId?: string
  mapKey?: string
  mapAppName?: string
  /** Kilometres from the device, known of the mall that was found nearest. */
  lastDistance?: number
}

export interface Position {
  lat: number
  lon: number
}

interface State {
  entity: Subsite | null
  entities: Subsite[]
  location: Position | null
  closestSubsite: Subsite | null
}

const initial: State = { entity: null, entities: [], location: null, closestSubsite: null }

export const SUBSITE_SAVE = 'subsite/save'
export const SUBSITE_SAVE_LIST = 'subsite/save_list'
export const LOCATION_SAVE = 'location/save'
export const LOCATION_GEOCODE_SAVE = 'location/geocode_save'

export const subsite = defineSlice(initial, {
  [SUBSITE_SAVE]: saves('entity'),
  [SUBSITE_SAVE_LIST]: saves('entities'),
  [LOCATION_SAVE]: saves('location'),
  [LOCATION_GEOCODE_SAVE]: saves('closestSubsite'),
})
