import { getCurrentInstance, onAppRoute, type PageInstance } from '@/platform/navigation/router'
import { getCurrentSubsite } from '@/store/selectors'
import { dispatch, getState } from '@/store/store'

import { returnToKeptSubsite } from './requestedSubsite'
import { changeSubsite } from './subsite'

/** The mall with which each aggregation page was opened. Its tabs lead to others. */
const openedWith = new Map<string, number>()

export function addAggregationSubsite(pageId: number | string) {
  const subsite = getCurrentSubsite()
  if (subsite) openedWith.set(String(pageId), subsite.id)
}

function restoreSubsite({ path, params: { id = '' } }: PageInstance) {
  if (!path.includes('subpackages/aggregation/index')) return
  const subsiteId = openedWith.get(id)
  const subsite = getState().subsite.entities.find((entry) => entry.id === subsiteId)
  if (!subsite || subsite.id === getCurrentSubsite()?.id) return
  dispatch(changeSubsite(subsite))
  openedWith.delete(id)
}

/** A member who goes back from an aggregation page is in the mall again with which they came. */
export function startAggregationRouteListener() {
  let left: PageInstance | undefined
  onAppRoute(({ type }) => {
    const { router } = getCurrentInstance()
    if (router) returnToKeptSubsite(router.key)
    if (type === 'navigateBack' && left) restoreSubsite(left)
    left = router
  })
}
