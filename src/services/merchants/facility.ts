import { type Answer, getList, type Id } from '../client'

/** Something in the mall that is no shop: a cash machine, a nursing room. */
export interface Facility {
  id: number
  name: string | null
  subsiteFloorName?: string | null
  floorPosition?: string | null
  positionDescribe?: string | null
  showPicturePath?: string | null
  /** Its point on the indoor map. */
  sid?: string | null
}

export const getFacilityTag = (): Answer<{ id: number; name: string }[]> =>
  getList('/WEB-API/public/facility_tag')

export const getFacilityList = (tagId?: Id): Answer<Facility[]> =>
  getList('/WEB-API/public/facility', { tagId })
