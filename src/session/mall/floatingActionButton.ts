import { eventCenter } from '@/platform/events'
import { getPublicFloatingActionButton } from '@/services/mall/floatingActionButton'
import { Events } from '@/store/events'
import { FLOATING_ACTION_BUTTON_SAVE } from '@/store/slices/floatingActionButton'
import type { Deferred } from '@/store/store'

/** Loads the shortcuts that float over long pages. */
export const initFloatingActionButton = (): Deferred<Promise<void>> => async (dispatch) => {
  const { data } = await getPublicFloatingActionButton()
  dispatch({ type: FLOATING_ACTION_BUTTON_SAVE, payload: data })
  eventCenter.trigger(Events.FloatingActionButtonChange)
}
