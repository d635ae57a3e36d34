import { PageType } from '@/common/enums/page'
import { parsePageDocument } from '@/common/pure/pageDocument'
import { eventCenter } from '@/platform/events'
import { getFrontPageByType } from '@/services/mall/page'
import { Events } from '@/store/events'
import type { ProtocolNode } from '@/store/slices/protocol'
import { SAVE_TAB_BAR } from '@/store/slices/tabBar'
import type { Action, Deferred } from '@/store/store'

import { rememberCurrent } from '../rememberCurrent'

export const saveTabBar = (tabBar: ProtocolNode | undefined): Action => ({
  type: SAVE_TAB_BAR,
  payload: tabBar,
})

/** Loads the tab bar that the operator designed for the current mall. */
export const initCustomTabBar = (): Deferred<Promise<void>> => async (dispatch) => {
  const isCurrent = rememberCurrent('subsite')
  const { data } = await getFrontPageByType({ type: PageType.TabBar, relationSubsite: true })
  if (!isCurrent()) return dispatch(initCustomTabBar())
  const protocol = parsePageDocument<{ body?: { tabBar?: ProtocolNode } }>(data.config)
  dispatch(saveTabBar(protocol.body?.tabBar))
  setTimeout(() => eventCenter.trigger(Events.TabBarChanged))
}
