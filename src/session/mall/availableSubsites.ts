import { captureException } from '@/services/errorReporter'
import { getCitiesList } from '@/services/mall/subsite'
import type { Subsite } from '@/store/slices/subsite'

import { getKnownSubsites } from './subsite'

/** The malls of the cities that the group is open in, as lists show them. A group without cities has all its malls. */
export async function getAvailableSubsites(): Promise<Subsite[]> {
  try {
    const [subsites, { data: cities }] = await Promise.all([getKnownSubsites(), getCitiesList()])
    const open = cities.length
      ? cities.flatMap(({ subsiteIds }) => subsites.filter(({ id }) => subsiteIds?.includes(id)))
      : [...subsites]
    return open.sort((one, other) => (other.sequence ?? 0) - (one.sequence ?? 0))
  } catch (error) {
    captureException(error)
    return []
  }
}

/** Of a list that is sorted already, without asking where the member is. */
export const getAvailableClosestSubsite = async (subsites: Subsite[]) => subsites[0]
