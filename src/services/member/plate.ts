import { type Answer, getList, type Id } from '../client'

/** A section of the community. */
export interface Plate {
  id: Id
  name: string | null
  sequence: number
}

/** Those in which the member may publish. */
export const getPlates = (query: { record: 'CREATE' }): Answer<Plate[]> =>
  getList('/SHOW/front/plates', query)
