import { sleep } from '@/common/pure/promises'
import { eventCenter } from '@/platform/events'
import { Events } from '@/store/events'
import { getCurrentSubsite } from '@/store/selectors'
import type { Subsite } from '@/store/slices/subsite'
import { type Deferred, dispatch } from '@/store/store'

import { getSubsiteInitStatus } from './firstSubsite'
import { changeSubsite, getKnownSubsites, isSubsiteChangeWanted } from './subsite'

const findSubsite = async (fits: (subsite: Subsite) => boolean) => (await getKnownSubsites()).find(fits)

/** Asks the member to switch to the mall that a page is for. */
export const changeSubsiteByCondition =
  (id: number, enabled = true): Deferred<Promise<void>> =>
  async (dispatch) => {
    const subsite = enabled ? await findSubsite((entry) => entry.id === id) : undefined
    if (subsite && (await isSubsiteChangeWanted('目标门店与当前门店不一致，是否切换到', subsite)))
      dispatch(changeSubsite(subsite))
  }

/**
 * Switches to the mall that a link or a page names, once the start has chosen one, and resolves when everybody who
 * hears of the change has done so. Rejects when there is no such mall.
 */
export async function changeSubsiteByRouterId(id: string, delay?: number): Promise<Subsite> {
  if (!getSubsiteInitStatus()) await new Promise((resolve) => eventCenter.once(Events.SubsiteInit, resolve))
  const current = getCurrentSubsite()
  if (current && String(current.id) === id) return current
  const subsite = id ? await findSubsite((entry) => String(entry.id) === id) : undefined
  if (!subsite) return Promise.reject(null)
  if (delay !== undefined) await sleep(delay)
  dispatch(changeSubsite(subsite))
  await sleep()
  return subsite
}
