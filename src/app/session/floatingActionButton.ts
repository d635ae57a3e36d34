import { Events } from '@/app/store/events'
import { FLOATING_ACTION_BUTTON_SAVE } from '@/app/store/slices/floatingActionButton'
import type { Deferred } from '@/app/store/store'
import { eventCenter } from '@/platform/events'
import { getPublicFloatingActionButton } from '@/services/floatingActionButton'

/** Loads the shortcuts that float over long pages. */
export const initFloatingActionButton = (): Deferred<Promise<void>> => async (dispatch) => {
  const { data } = await getPublicFloatingActionButton()
  dispatch({ type: FLOATING_ACTION_BUTTON_SAVE, payload: data })
  eventCenter.trigger(Events.FloatingActionButtonChange)
}
