import { type Answer, get, getList, type Id, type PagedResult, type PageQuery } from '../client'

/** Somewhere on the map, for a note to name. */
export interface Place {
  name: string | null
  address?: string | null
  cityName: string | null
  cityAdCode: string | null
  districtAdCode?: string | null
  latitude: number | null
  longitude: number | null
}

export interface PlaceCity {
  cityAdCode: string | null
  cityName: string | null
  displayName?: string | null
}

/** The address at a position, "longitude,latitude". */
export const getFrontAmapGeocodeRegeo = (location: string): Answer =>
  get('/NUBRA-DELIVERY/public/amap/geocode/regeo', { location })

export const getAddressesPlaceAround = (
  query: PageQuery & { longitude: number; latitude: number },
): Answer<PagedResult<Place>> => get('/NUBRA-DELIVERY/front/addresses/place_around', query)

export const getAddressesBykeywords = (
  query: PageQuery & { city?: Id; keywords: string },
): Answer<PagedResult<Place>> => get('/NUBRA-DELIVERY/front/addresses/by_keywords', query)

/** Under the letters with which their names begin. */
export const getFrontAddressCitites = (): Answer<Record<string, PlaceCity[] | null> | null> =>
  get('/NUBRA-DELIVERY/front/addresses/cities')

export const getFrontAddressDistrictsByName = (name: string): Answer<PlaceCity[]> =>
  getList('/NUBRA-DELIVERY/front/addresses/districts', { name })
