import { sleep } from '@/common/pure/promises'
import { getCurrentPages } from '@/platform/navigation/pageStack'
import { getCurrentSubsite } from '@/store/selectors'
import type { Subsite } from '@/store/slices/subsite'
import { type Deferred, dispatch, getState } from '@/store/store'

import { getSubsiteInitStatus, untilSubsiteChosen } from './firstSubsite'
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
 *
 * It is a visit of `page` to that mall. Below may lie an order or a payment: those pages keep their mall, and never
 * notice. Only the tab pages follow.
 */
export async function changeSubsiteByRouterId(
  id: string,
  delay?: number,
  page = getCurrentPages().at(-1)?.key ?? '',
): Promise<Subsite> {
  if (!getSubsiteInitStatus() && !getCurrentSubsite()) await untilSubsiteChosen()
  const current = getCurrentSubsite()
  if (current && String(current.id) === id) return current
  const subsite = id ? await findSubsite((entry) => String(entry.id) === id) : undefined
  if (!subsite) return Promise.reject(null)
  if (delay !== undefined) await sleep(delay)
  const pages = getCurrentPages().map(({ key }) => key)
  const place = pages.indexOf(page)
  // Whoever has gone back by now is with one of those pages.
  if (place < 0 && pages.length > 1) return subsite
  const { subsite: own, keptSubsites } = getState()
  const kept = pages.slice(1, place).map((key) => [key, keptSubsites[key] ?? own])
  dispatch(changeSubsite(subsite, Object.fromEntries(kept)))
  await sleep()
  return subsite
}
