import { type Answer, get, type Id } from '../client'

/** A section of the community. */
export interface Plate {
  id: Id
  name: string
  sequence: number
}

/** Those in which the member may publish. */
export const getPlates = (query: { record: 'CREATE' }): Answer<Plate[] | null> =>
  get('/SHOW/front/plates', query)
