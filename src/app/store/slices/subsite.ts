import { createSlice, saves } from '../slice'

/** One mall of the group. */
export interface Subsite {
  id: number
  subsiteName: string
  sequence?: number
  autoPosition?: 0 | 1
  latitude?: number
  longitude?: number
  subsiteStatus?: string
  wechatMchId?: string
  alipayMchId?: string
}

interface State {
  entity: Subsite | null
  entities: Subsite[]
  location: { lat: number; lon: number } | null
  closestSubsite: Subsite | null
}

export const SUBSITE_SAVE = 'subsite/save'
export const SUBSITE_SAVE_LIST = 'subsite/save_list'
export const LOCATION_SAVE = 'location/save'
export const LOCATION_GEOCODE_SAVE = 'location/geocode_save'

export const subsite = createSlice<State>(
  { entity: null, entities: [], location: null, closestSubsite: null },
  {
    [SUBSITE_SAVE]: saves('entity'),
    [SUBSITE_SAVE_LIST]: saves('entities'),
    [LOCATION_SAVE]: saves('location'),
    [LOCATION_GEOCODE_SAVE]: saves('closestSubsite'),
  },
)
